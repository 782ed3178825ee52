import { useState } from 'react';
import { PillTabs } from '@/components/common/tabs/PillTabs';
import { TabSizes, Tabs, TabTypes } from '@/components/common/tabs/Tabs';
import { Case } from '../Case';

const METALS = [
  { title: 'Gold', value: 'gold' },
  { title: 'Silver', value: 'silver' },
];
const PLANS = [
  { title: 'Daily', value: 1 },
  { title: 'Weekly', value: 2 },
  { title: 'Monthly', value: 3 },
];
const LONG = [
  { title: 'Investments', value: 'investments' },
  { title: 'Savings plans and mandates', value: 'plans' },
  { title: 'Transactions', value: 'transactions' },
];

const PERIODS = ['1M', '3M', '1Y', '2Y', '3Y'] as const;

const TYPES = Object.values(TabTypes);

export default function TabsSection() {
  const [metal, setMetal] = useState<string | number>('gold');
  const [plan, setPlan] = useState<string | number>('2');
  const [section, setSection] = useState<string | number>('plans');
  const [period, setPeriod] = useState<(typeof PERIODS)[number]>('1Y');

  return (
    <>
      {TYPES.map((type) => (
        <Case key={type} name={`Tabs: ${type}, sizes MD and LG`}>
          <Tabs
            type={type}
            size={TabSizes.MD}
            tabs={METALS}
            activeTab={metal}
            onTabPress={setMetal}
          />
          <Tabs type={type} size={TabSizes.LG} tabs={PLANS} activeTab={plan} onTabPress={setPlan} />
        </Case>
      ))}
      <Case name="Tabs: long titles">
        {TYPES.map((type) => (
          <Tabs
            key={type}
            type={type}
            size="md"
            tabs={LONG}
            activeTab={section}
            onTabPress={setSection}
          />
        ))}
      </Case>
      <Case name="Tabs: loading">
        {TYPES.map((type) => (
          <Tabs key={type} type={type} size="md" tabs={PLANS} loading />
        ))}
      </Case>
      <Case name="Tabs: none open; without a size">
        <Tabs type="UnderlineTab" size="md" tabs={METALS} />
        <Tabs type="UnderlineTab" tabs={METALS} activeTab={metal} onTabPress={setMetal} />
      </Case>
      <Case name="PillTabs">
        <PillTabs aria-label="Period" titles={PERIODS} activeTitle={period} onSelect={setPeriod} />
      </Case>
    </>
  );
}
