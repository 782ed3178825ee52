import { Picture } from '@/components/common/Picture';
import { ASSET_HOST } from '@/settings/company';

/** The width that the pictures are drawn for. */
const WIDTH = 340;

interface Props {
  path: string;
  /** At full size. On a narrow screen the picture shrinks in proportion. */
  height: number;
  alt?: string;
}

/** A full-width picture from the asset host. */
export function Diagram({ path, height, alt }: Props) {
  return (
    <Picture
      uri={`${ASSET_HOST}${path}`}
      alt={alt}
      style={{ alignSelf: 'center', width: '100%', aspectRatio: WIDTH / height, maxHeight: height }}
    />
  );
}
