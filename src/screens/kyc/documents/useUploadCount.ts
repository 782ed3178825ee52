import { useState } from 'react';

/** Tells a step whether any of its slots is uploading. Pass `onUploadingChange` to each of them. */
export function useUploadCount() {
  const [count, setCount] = useState(0);
  const onUploadingChange = (isUploading: boolean) =>
    setCount((now) => now + (isUploading ? 1 : -1));
  return { isUploading: count > 0, onUploadingChange };
}
