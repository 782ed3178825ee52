import type { ESignReport } from '@/components/common/eSign/ESignModal';

interface Props {
  visible: boolean;
  uri: string;
  title?: string;
  onClose(result: ESignReport): void;
}

export function WebViewModal(_: Props) {
  return null;
}
