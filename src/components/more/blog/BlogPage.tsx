import { useState } from 'react';
import { LazyOverlay, lazyCode } from '@/components/common/LazyView';
import { showToast } from '@/platform/toast';
import type { BlogPageProps } from './BlogPageLayer';

const PAGE = lazyCode(async () => (await import('./BlogPageLayer')).BlogPageLayer);

/** Home shows the posts at the start, but few users open one. */
export function BlogPage({ url, onClose }: BlogPageProps) {
  // It stays after the first opening, so that it can slide out.
  const [isNeeded, setIsNeeded] = useState(false);
  if (url !== '' && !isNeeded) setIsNeeded(true);
  if (!isNeeded) return null;

  const abandon = () => {
    setIsNeeded(false);
    onClose();
    showToast('error', 'Something went wrong');
  };
  return <LazyOverlay code={PAGE} props={{ url, onClose }} onFailure={abandon} />;
}
