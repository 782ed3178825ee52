import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { CountryPickerModal } from '@/components/common/legacy/CountryPickerModal';
import { type PickerHandle, PickerModal } from '@/components/common/legacy/PickerModal';
import { AlertCard } from '@/components/common/sheets/AlertCard';
import { BottomSheet } from '@/components/common/sheets/BottomSheet';
import { Sheet } from '@/components/common/sheets/Sheet';
import { ToolTipModal } from '@/components/common/sheets/ToolTipModal';
import { showToast } from '@/platform/toast';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import { Case } from '../Case';

const toChoices = (labels: readonly string[]): Choice<string>[] =>
  labels.map((label) => ({ label, value: label }));

const EMPLOYMENT = toChoices(['Employed', 'Self-employed', 'Retired', 'Student', 'Unemployed']);
const FUNDS = toChoices([
  'Salary',
  'Savings',
  'Sale of a house, of land or of another thing of great worth',
  'Inheritance',
]);
const YEARS = toChoices(Array.from({ length: 40 }, (_, index) => String(2026 - index)));

const PAUSE = {
  number: Array.from({ length: 12 }, (_, index) => ({ label: `${index + 1}`, value: index + 1 })),
  unit: toChoices(['weeks', 'months']),
};

interface OpenerProps {
  label: string;
  result?: string;
  children(isOpen: boolean, close: () => void): ReactNode;
}

/** A button that opens a sheet, followed by the sheet's result. */
function Opener({ label, result = '', children }: OpenerProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <RegularButton size="S" style="secondary" label={label} onPress={() => setIsOpen(true)} />
      {result !== '' && <Text defaultStyle={TextStyles.Paragraph.Regular.S}>{result}</Text>}
      {children(isOpen, () => setIsOpen(false))}
    </>
  );
}

interface SelectProps {
  label: string;
  title: string;
  options: readonly Choice<string>[];
  multiselect?: boolean;
}

function Select({ label, title, options, multiselect }: SelectProps) {
  const [chosen, setChosen] = useState<readonly Choice<string>[]>([]);
  const values = chosen.map(({ value }) => value);
  return (
    <Opener label={label} result={values.join(', ')}>
      {(isOpen, close) => (
        <BottomSheet
          title={title}
          options={options.map((option) => ({
            ...option,
            selected: values.includes(option.value),
          }))}
          multiselect={multiselect}
          onSelect={setChosen}
          showBottomSheet={isOpen}
          closeBottomSheet={close}
        />
      )}
    </Opener>
  );
}

function Pause() {
  const picker = useRef<PickerHandle>(null);
  const [pause, setPause] = useState<Readonly<Record<string, string | number>>>({
    number: 3,
    unit: 'months',
  });
  return (
    <>
      <RegularButton
        size="S"
        style="secondary"
        label="Pause duration"
        onPress={() => picker.current?.show()}
      />
      <Text defaultStyle={TextStyles.Paragraph.Regular.S}>{Object.values(pause).join(' ')}</Text>
      <PickerModal
        ref={picker}
        title="Pause SIP for"
        options={PAUSE}
        selectedValues={pause}
        onValueChange={setPause}
      />
    </>
  );
}

function CountryChoice() {
  const [country, setCountry] = useState({ cCode: '91', iso2: 'in' });
  return (
    <Opener label="Country" result={`+${country.cCode} ${country.iso2}`}>
      {(isOpen, close) =>
        isOpen && (
          <CountryPickerModal
            visible
            selected={country.iso2}
            onClose={close}
            onSelect={(chosen) => {
              setCountry(chosen);
              close();
            }}
          />
        )
      }
    </Opener>
  );
}

const EXPLANATION = [
  ['What is the current price?', 'What one unit of the bond costs today.'],
  [
    'What is it made of?',
    'The face value, the interest that has gathered since the last payment, and what buyers now pay above or below the face value.',
  ],
  [
    'Why does it change every day?',
    'Interest gathers day by day. On the day after a payment the price falls by the amount that was paid out.',
  ],
  [
    'Why may it lie above the face value?',
    'A bond that pays more than new ones do is worth more to buyers. What you pay above the face value lowers your yield.',
  ],
  [
    'Do I get the gathered interest back?',
    'Yes. You pay it to the seller when you buy, and receive the whole interest of the period on the next payment date.',
  ],
  [
    'What do I receive at maturity?',
    'The face value of each unit and the last interest payment, whatever price you paid.',
  ],
  [
    'Can I sell before maturity?',
    'Bonds held in your demat account can be sold at the price of that day, which may lie above or below what you paid.',
  ],
  [
    'Which price counts for my order?',
    'The one that is shown on the day when your payment arrives. A payment after 3 p.m. counts for the next working day.',
  ],
] as const;

export default function Sheets() {
  return (
    <>
      <Case name="BottomSheet: one, several, 40 options" inRow>
        <Select label="Employment" title="Employment status" options={EMPLOYMENT} />
        <Select label="Source of funds" title="Source of funds" options={FUNDS} multiselect />
        <Select label="Year" title="Year of your first investment" options={YEARS} />
      </Case>
      <Case name="PickerModal" inRow>
        <Pause />
      </Case>
      <Case name="CountryPickerModal" inRow>
        <CountryChoice />
      </Case>
      <Case name="AlertCard: two buttons, one with a close mark, none" inRow>
        <Opener label="End SIP">
          {(isOpen, close) => (
            <AlertCard
              showAlert={isOpen}
              title="Are you sure you want to end this SIP?"
              message="This will end your automatic Monthly Gold investments, but the amount you've already invested will remain in your portfolio."
              secondaryAction="End SIP"
              secondaryActionCallback={close}
              primaryAction="Continue SIP"
              primaryActionCallback={close}
            />
          )}
        </Opener>
        <Opener label="Notice">
          {(isOpen, close) => (
            <AlertCard
              showAlert={isOpen}
              showCloseButton
              dismissCallback={close}
              title="SIP paused"
              message="Your next payment is on 1 April."
              primaryAction="Okay"
              primaryActionCallback={close}
            />
          )}
        </Opener>
        <Opener label="No buttons">
          {(isOpen, close) => (
            <AlertCard
              showAlert={isOpen}
              showCloseButton
              dismissCallback={close}
              title="Markets are closed"
              message="Prices move again on Monday at 9:15."
            />
          )}
        </Opener>
      </Case>
      <Case name="ToolTipModal" inRow>
        <Opener label="Current price">
          {(isOpen, close) => (
            <ToolTipModal isOpen={isOpen} onClose={close}>
              {EXPLANATION.map(([question, answer]) => (
                <View key={question} style={{ marginBottom: Space.S7 }}>
                  <TextComponent style={{ fontSize: 16, fontWeight: 'bold' }}>
                    {question}
                  </TextComponent>
                  <TextComponent style={{ fontSize: 16 }}>{answer}</TextComponent>
                </View>
              ))}
            </ToolTipModal>
          )}
        </Opener>
      </Case>
      <Case name="Sheet: the frame for sheets of your own" inRow>
        <Opener label="Open">
          {(isOpen, close) => (
            <Sheet
              isOpen={isOpen}
              label="Your signature is required"
              onPressOutside={close}
              onBack={close}
              padding={Space.S9}
              style={{ gap: Space.S7 }}
            >
              <Text defaultStyle={TextStyles.Title.XS}>Your signature is required</Text>
              <RegularButton
                size="M"
                label="Show a toast"
                onPress={() => showToast('success', 'This shows over the sheet.')}
              />
            </Sheet>
          )}
        </Opener>
      </Case>
    </>
  );
}
