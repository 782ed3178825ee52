import { FAQService } from '@/api/FAQService';
import { useRequest } from '@/hooks/useRequest';
import { Radius, Space } from '@/theme/tokens';
import { SkeletonLoader } from '../loading/SkeletonLoader';
import { FaqComponent } from './FaqComponent';

const getSections = async (productId: string, productType: string) =>
  (await FAQService.getFAQs(productId, productType)).data.data?.questions;

interface Props {
  productId: string;
  productType: string;
}

/** Loads the FAQs of a product page. Without any, or if the request fails, it renders nothing. */
export function ProductFaqs({ productId, productType }: Props) {
  const { data: faqs, isLoading } = useRequest(getSections, [productId, productType]);

  if (isLoading) {
    // Like the list, which brings its own side padding only on share pages.
    const inset = productType === 'unlistedEquities' ? Space.S7 : 0;
    return (
      <SkeletonLoader
        height={40}
        borderRadius={Radius.M}
        marginTop={Space.S7}
        marginHorizontal={inset}
      />
    );
  }
  return <FaqComponent faqs={faqs} productType={productType} />;
}
