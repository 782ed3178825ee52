import { CopyOrderIdButton } from '@/components/common/buttons/CopyOrderIdButton';
import { AlertText } from '@/components/common/text/AlertText';
import { DetailRows } from '@/components/common/text/DetailRows';
import { Figure } from '@/components/common/text/Figure';
import { FigureRow } from '@/components/common/text/FigureRow';
import { Text, TextStyles } from '@/theme/typography';
import { Case } from '../Case';

const ORDER_ID = '69ae9618c2f47b0d5e83a1f469ae9618c2f47b0d';

export const Figures = () => (
  <>
    <Case name="Figure: with an explanation, with a return, without a value" inRow>
      <Figure label="Returns" value="14% - 30%" info="The returns depend on the Nifty 50 index." />
      <Figure label="Current value" value="₹1,41,600" valueStyle={TextStyles.Title.S}>
        <Text defaultStyle={TextStyles.Compact.Semibold.S} color="validation.success">
          45.29%
        </Text>
      </Figure>
      <Figure label="Lock-in Period" />
    </Case>
    <Case name="FigureRow: plain, with an explanation, a total">
      <FigureRow label="Price per Unit" value="₹1,180" />
      <FigureRow label="Settlement Date" value="30 Dec 2026" info="When you receive the shares." />
      <FigureRow isTotal label="Total Investment Amount" value="₹11,800" />
    </Case>
    <Case name="AlertText">
      <AlertText color="validation.error">Enter more than 0 units</AlertText>
    </Case>
    <Case name="DetailRows: a colour, an id that wraps">
      <DetailRows
        rows={[
          { label: 'Amount', value: '₹62,025' },
          { label: 'Status', value: 'Payment Received', color: 'green' },
          {
            label: 'Transaction Id',
            value: ORDER_ID,
            wrap: (id) => <CopyOrderIdButton orderId={ORDER_ID}>{id}</CopyOrderIdButton>,
          },
        ]}
      />
    </Case>
  </>
);
