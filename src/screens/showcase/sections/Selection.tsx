/*
 * Shows checkboxes, radios, badges and the basic list in their variants. One boolean feeds the
 * pressable checkbox, the radio and the checkable list row, so pressing any of them changes all
 * three. The fixed variants are generated by looping over states, statuses and badge constants,
 * which means that a style or variant added to those constants appears here without an edit.
 */
import { useState } from 'react';
import { Badge, BadgeStyles, BadgeVariants } from '@/components/common/Badge';
import { BasicList } from '@/components/common/lists/BasicList';
import { Checkbox } from '@/components/common/selection/Checkbox';
import { Radio } from '@/components/common/selection/Radio';
import { Case } from '../Case';

/**
 * "as const" keeps the literal types, which the state and status props need; a plain array would
 * widen the entries to string.
 */
const STATES = ['default', 'disabled'] as const;
const STATUSES = ['active', 'inactive'] as const;

export default function Selection() {
  const [isOn, setIsOn] = useState(true);
  // The components take a status word and not a boolean, so the conversion happens once here for
  // all who share it.
  const status = isOn ? 'active' : 'inactive';
  const toggle = () => setIsOn(!isOn);
  // The outer loop runs over states and the inner one over statuses, giving the order in the title
  // of the case: default active, default inactive, disabled active, disabled inactive. The key
  // joins both words, such as "disabledactive", because neither is unique alone. These boxes have
  // no onPress and keep their status. In the list, the last row passes toggle twice, so a press on
  // the box and a press on its text have the same effect.
  return (
    <>
      <Case name="Checkbox, Radio: press one" inRow>
        <Checkbox status={status} onPress={toggle} aria-label="Sell everything" />
        <Radio status={status} onPress={toggle} aria-label="UPI" />
      </Case>
      <Case name="Checkbox, Radio: on, off; disabled on, off" inRow>
        {STATES.flatMap((state) =>
          STATUSES.map((value) => <Checkbox key={state + value} state={state} status={value} />),
        )}
        {STATES.flatMap((state) =>
          STATUSES.map((value) => <Radio key={state + value} state={state} status={value} />),
        )}
      </Case>
      {Object.values(BadgeStyles).map((style) => (
        <Case key={style} name={`Badge: ${style}`} inRow>
          {Object.values(BadgeVariants).map((variant) => (
            <Badge key={variant} size="S" style={style} variant={variant} label={variant} />
          ))}
        </Case>
      ))}
      <Case name="Badge: sizes M and S, with an icon" inRow>
        <Badge size="M" style="subtle" variant="success" label="Paid" trailIcon="check-circle" />
        <Badge size="S" style="subtle" variant="warning" label="Pending" trailIcon="info-circle" />
      </Case>
      <Case name="BasicList">
        <BasicList
          items={[
            {
              text: 'Highlighted',
              highlight: true,
              showItemRight: true,
              itemRightType: 'Icon',
              rightIcon: 'check',
            },
            { text: 'With an icon', showItemLeft: true, itemLeftType: 'Icon', leftIcon: 'star-04' },
            { text: 'Small text', size: 'S' },
            {
              text: 'I am not a politically exposed person',
              showItemLeft: true,
              itemLeftType: 'Check',
              checkStatus: status,
              itemLeftCallback: toggle,
              textCallback: toggle,
              infoText: 'Nor is anybody in my family.',
            },
          ]}
        />
      </Case>
    </>
  );
}
