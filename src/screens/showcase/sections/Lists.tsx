import { useState } from 'react';
import { BasicList } from '@/components/common/lists/BasicList';
import { ChunkyListCard } from '@/components/common/lists/ChunkyListCard';
import { HighlightCard } from '@/components/common/lists/HighlightCard';
import { ProductRow } from '@/components/common/lists/ProductRow';
import { Table, TableRow } from '@/components/common/lists/Table';
import { showToast } from '@/platform/toast';
import { Case } from '../Case';
import { LongPage } from './LongPage';

const SOURCES = [
  'Salary',
  'Business income',
  'Inheritance, gifts and what was saved over many years',
];

const COLUMNS = [{ header: 'Email', width: 2 }, { header: 'Status' }];

const toast = (text: string) => () => showToast('success', text);

const helpRow = (text: string, iconLeft: string) => ({
  text,
  textCallback: toast(text),
  showItemLeft: true,
  iconLeft,
  itemLeftCallback: toast(text),
  showItemRight: true,
  iconRight: 'arrow-narrow-right',
  itemRightCallback: toast(text),
});

function Choice({ isSheet = false }: { isSheet?: boolean }) {
  const [chosen, setChosen] = useState('Salary');
  return (
    <ChunkyListCard
      title={isSheet ? 'Source of funds' : ''}
      mode={isSheet ? 'bottomsheet' : ''}
      items={SOURCES.map((text) => ({
        key: text,
        text,
        textCallback: () => setChosen(text),
        highlight: text === chosen,
        showItemRight: text === chosen,
        iconRight: 'check',
      }))}
    />
  );
}

export default function Lists() {
  const [isOn, setIsOn] = useState(true);
  const toggle = () => setIsOn(!isOn);
  return (
    <>
      <Case name="PageList: two lists of uneven rows in a PageScroll">
        <LongPage />
      </Case>
      <Case name="Table: grey and filled header, a long word">
        {[false, true].map((isFilled) => (
          <Table key={String(isFilled)} columns={COLUMNS} hasFilledHeader={isFilled}>
            <TableRow columns={COLUMNS} cells={['meera@mail.example', 'Done']} />
            <TableRow
              columns={COLUMNS}
              cells={['venkataraghavan.lakshminarayanan.subramaniam@mail.example', 'Pending']}
            />
          </Table>
        ))}
      </Case>
      <Case name="ProductRow: with a tagline and without">
        <ProductRow
          name="Kelvara Commodity Exchange"
          tagline="Most bought"
          figure="₹1,180"
          subText="10 shares min"
          onPress={toast('Kelvara')}
        />
        <ProductRow name="Ondira Cloud" figure="₹642" subText="1 share min" />
      </Case>
      <Case name="ChunkyListCard: help menu, last row disabled">
        <ChunkyListCard
          items={[
            helpRow('Consult an expert', 'video-recorder'),
            { ...helpRow('Email us', 'mail-01'), itemRightType: 'IconButton' },
            { ...helpRow('Call support', 'phone'), itemRightType: 'IconButton', disabled: true },
          ]}
        />
      </Case>
      <Case name="ChunkyListCard: options, press one">
        <Choice />
      </Case>
      <Case name="ChunkyListCard: title, in a bottom sheet">
        <Choice isSheet />
      </Case>
      <Case name="BasicList: icons, highlight, small text, at most one line">
        <BasicList
          items={[
            {
              text: 'Buy parts of a share',
              showItemLeft: true,
              itemLeftType: 'Icon',
              leftIcon: 'pie-chart-01',
            },
            {
              text: 'Chosen',
              highlight: true,
              showItemRight: true,
              itemRightType: 'Icon',
              rightIcon: 'check',
            },
            { text: 'Small text', size: 'S' },
            { text: 'A text that is cut, since it has room for one line only', numberOfLines: 1 },
          ]}
        />
      </Case>
      <Case name="BasicList: declarations, press one">
        <BasicList
          items={[
            {
              text: 'I am not a politically exposed person',
              size: 'S',
              textCallback: toggle,
              showItemLeft: true,
              itemLeftType: 'Check',
              checkStatus: isOn ? 'active' : 'inactive',
              itemLeftCallback: toggle,
              infoText: 'Nor is anybody in my family, and nobody close to me is one either.',
            },
            {
              text: 'I pay my taxes in India',
              size: 'S',
              showItemLeft: true,
              itemLeftType: 'Check',
              checkStatus: 'active',
              checkState: 'disabled',
            },
          ]}
        />
      </Case>
      <Case name="HighlightCard: title; with a body; without arrow">
        <HighlightCard
          title={'Set up global access for your\naccount'}
          defaultAction={toast('Set up')}
        />
        <HighlightCard
          title="Invest in the US"
          body="From one dollar on, in companies that you know"
          defaultAction={toast('Invest')}
        />
        <HighlightCard title="Invest in the US" layout="plain" defaultAction={toast('Invest')} />
      </Case>
    </>
  );
}
