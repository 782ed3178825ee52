import { EmptyView } from '@/components/common/StateViews';

export const UnknownShare = () => <EmptyView title="We could not find this share" />;
