/*
 * Shows the prompts that suggest shares and other products: a modal on leaving a page, two
 * variants of a second modal, and the product cards. Texts and pictures of the modals come from
 * the remote config, while the products are defined here. A small helper component holds the
 * visibility of each modal and hands it, with a close function, to the function passed as its
 * children.
 */
import { type ReactNode, useState } from 'react';
import type { CrossSellProduct } from '@/api/userRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { PlgModalTypeOne } from '@/components/engagement/plg/PlgModalTypeOne';
import { PlgModalTypeTwo } from '@/components/engagement/plg/PlgModalTypeTwo';
import { ProductCard } from '@/components/engagement/plg/ProductCard';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { showToast } from '@/platform/toast';
import { ASSET_HOST } from '@/settings/company';
import { Case } from '../Case';

/**
 * The rows are kept as short tuples and expanded by map into full records. "as const" is what
 * preserves the type at each position; otherwise every element would be string | number and would
 * not fit the fields. The fourth entry is only the file name of the logo: 'ondira-cloud' becomes
 * app/images/logos/ondira-cloud.png.
 */
const SHARES: CrossSellProduct[] = (
  [
    ['KELVARA', 'INE9KLV01013', 'Kelvara Commodity Exchange', 'kelvara-exchange', 1180, 10],
    ['ONDIRA', 'INE9ODR01010', 'Ondira Cloud Software', 'ondira-cloud', 642.5, 25],
    ['BHOOMERA', 'INE9BHM01019', 'Bhoomera Foods and Agro', 'bhoomera-foods', 86.35, 200],
    ['TARVIKA', 'INE9TRV01011', 'Tarvika Payments', 'tarvika-payments', 12450, 1],
  ] as const
).map(([product, ISIN, displayName, logo, unitPrice, minUnits]) => ({
  product,
  productType: 'unlistedEquities',
  ISIN,
  company: { displayName, logoUrl: `${ASSET_HOST}app/images/logos/${logo}.png` },
  price: { unitPrice },
  minUnits,
}));

/**
 * Each kind of product states its return in a field of its own: a list of returns with the senior
 * citizen benefit for the deposit, a number in xirr for the bond, and text with a percent sign for
 * the debenture.
 */
const OTHER_PRODUCTS: CrossSellProduct[] = [
  {
    productType: 'fd',
    displayName: 'Sahyadri Bank',
    returnsAndTenure: [{ returns: 7.25, seniorCitizenBenefits: 0.5 }],
  },
  { productType: 'bonds', displayName: 'Navkiran Finance', xirr: 11.2 },
  { productType: 'mld', displayName: 'Nifty-linked debenture', maxReturns: '14%' },
];

/**
 * children is a function here, not an element, because the modal inside needs the current
 * visibility and a way to end it.
 */
interface OpenerProps {
  label: string;
  children(visible: boolean, close: () => void): ReactNode;
}

/**
 * The function is called on every render, also while visible is false, so the modal stays in the
 * tree and its own visible prop decides whether it shows. Each Opener has separate state, so the
 * modals open independently.
 */
function Opener({ label, children }: OpenerProps) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <RegularButton size="S" style="secondary" label={label} onPress={() => setVisible(true)} />
      {children(visible, () => setVisible(false))}
    </>
  );
}

export default function SharesPrompts() {
  // May be undefined, so every read below uses optional chaining. Spreading undefined in JSX adds
  // no props, and the modals then still open, just without the configured texts.
  const cards = useRemoteConfig('plgCards');
  const retention = cards?.txnDropCard;
  // In the second modal the config is spread first, so the props written after it win. That
  // matters for subHeader, which is a list in the config: the modal gets the firstTxnMessage of
  // its first entry instead. The product cards use productType as key, which works because
  // slice(0, 1) takes a single share and the other three products are all of different types.
  return (
    <>
      <Case name="PlgModalTypeOne" inRow>
        <Opener label="Leave the page">
          {(visible, close) => (
            <PlgModalTypeOne
              visible={visible}
              label1={retention?.label1}
              label2={retention?.label2}
              imageUri={retention?.headerIcon}
              imagePadding={retention?.imagePadding}
              onCancel={close}
              onConfirm={close}
              onClose={close}
              callSupport={() => showToast('success', 'Calling support')}
            />
          )}
        </Opener>
      </Case>
      <Case name="PlgModalTypeTwo" inRow>
        {(['productCard', 'referralCard'] as const).map((cardType) => (
          <Opener key={cardType} label={cardType}>
            {(visible, close) => (
              <PlgModalTypeTwo
                {...cards?.[cardType]}
                subHeader={cards?.[cardType]?.subHeader?.[0]?.firstTxnMessage}
                visible={visible}
                cardType={cardType}
                assets={SHARES}
                productCode="KELVARA"
                productType="unlistedEquities"
                onClose={close}
                onCancel={close}
                onConfirm={close}
              />
            )}
          </Opener>
        ))}
      </Case>
      <Case name="ProductCard: a share, a deposit, a bond and a debenture">
        {[...SHARES.slice(0, 1), ...OTHER_PRODUCTS].map((asset) => (
          <ProductCard
            key={asset.productType}
            assetDetails={asset}
            callback={() => showToast('success', 'Product chosen')}
          />
        ))}
      </Case>
    </>
  );
}
