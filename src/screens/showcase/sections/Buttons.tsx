import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ButtonColor, ButtonStyles } from '@/components/common/buttons/buttonColors';
import { IconButton } from '@/components/common/buttons/IconButton';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { BUTTON_VARIANTS, ThemedButton } from '@/components/common/buttons/ThemedButton';
import { SwipeButton } from '@/components/common/legacy/SwipeButton';
import { showToast } from '@/platform/toast';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Case } from '../Case';

const STYLES = Object.values(ButtonStyles);

function EveryStyle({ color }: { color?: ButtonColor }) {
  return [false, true].map((disabled) => (
    <Fragment key={String(disabled)}>
      <View style={styles.row}>
        {STYLES.map((style) => (
          <RegularButton key={style} {...{ size: 'S', label: style, style, color, disabled }} />
        ))}
      </View>
      <View style={styles.row}>
        {STYLES.map((style) => (
          <IconButton key={style} {...{ size: 'S', icon: 'x-close', style, color, disabled }} />
        ))}
      </View>
    </Fragment>
  ));
}

export default function Buttons() {
  const { theme } = useTheme();
  const onPrimary = { stroke: Color.Icon['on-primary'].default[theme] };
  return (
    <>
      <Case name="RegularButton: sizes L, M, S" inRow>
        <RegularButton size="L" label="Invest now" />
        <RegularButton size="M" label="Continue" />
        <RegularButton size="S" label="Edit" />
      </Case>
      <Case name="RegularButton, IconButton: styles, disabled below">
        <EveryStyle />
      </Case>
      <Case name="The same in always-white">
        <View style={[styles.brand, { backgroundColor: Color.Fill.brand.primary[theme] }]}>
          <EveryStyle color="always-white" />
        </View>
      </Case>
      <Case name="RegularButton: icons" inRow>
        <RegularButton
          size="M"
          label="Continue"
          trailIcon="arrow-right"
          trailIconStyle={onPrimary}
        />
        <RegularButton size="S" label="Ask an expert" style="secondary" leadIcon="phone" />
        <RegularButton size="S" style="secondary" leadIcon="phone" aria-label="Ask an expert" />
      </Case>
      <Case name="RegularButton: busy" inRow>
        <RegularButton size="M" label="Next" showActivityIndicator />
        <RegularButton size="M" width={140} disabled showActivityIndicator aria-label="Paying" />
      </Case>
      <Case name="RegularButton: tag, fixed width">
        <RegularButton
          size="M"
          width="100%"
          style="secondary"
          label="Sell"
          disabled
          tag="Coming Soon"
        />
      </Case>
      <Case name="IconButton: sizes L, M, S, XS" inRow>
        {(['L', 'M', 'S', 'XS'] as const).map((size) => (
          <IconButton key={size} size={size} icon="arrow-narrow-right" />
        ))}
      </Case>
      <Case name="SwipeButton: swipe it, or press Enter on its thumb">
        <SwipeButton
          label="Swipe to buy"
          icon="arrow-narrow-right"
          callback={() => showToast('success', 'Bought')}
        />
      </Case>
      <Case name="ThemedButton: variants; busy">
        {Object.values(BUTTON_VARIANTS).map((variant) => (
          <ThemedButton
            key={variant}
            variant={variant}
            buttonLabel={variant}
            onPress={() => showToast('success', variant)}
          />
        ))}
        <ThemedButton buttonLabel="Uploading" isLoading onPress={() => {}} />
      </Case>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.S4 },
  brand: { gap: Space.S6, padding: Space.S5, borderRadius: Radius.L },
});
