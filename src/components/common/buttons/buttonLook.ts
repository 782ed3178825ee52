import { Color, type ThemedColor } from '@/theme/tokens';

/** XS is a size of `IconButton` only. */
export const ButtonSizes = { S: 'S', M: 'M', L: 'L', XS: 'XS' } as const;
export type ButtonSize = keyof typeof ButtonSizes;

export const ButtonStyles = {
  Primary: 'primary',
  Secondary: 'secondary',
  Tertiary: 'tertiary',
} as const;
export type ButtonStyle = (typeof ButtonStyles)[keyof typeof ButtonStyles];

/** `AlwaysWhite` is for surfaces in the brand's colours. */
export const ButtonColors = { Default: 'default', AlwaysWhite: 'always-white' } as const;
export type ButtonColor = (typeof ButtonColors)[keyof typeof ButtonColors];

interface ButtonLook {
  background?: ThemedColor;
  border?: ThemedColor;
  /** Of the label, the spinner and an icon button's icon. */
  content: ThemedColor;
}

const { Fill, Stroke, Text } = Color;

const OWN = {
  background: { enabled: Fill.brand.primary, disabled: Fill.disabled },
  border: { enabled: Stroke.mid, disabled: Stroke.disabled },
  onFill: Text['on-primary'].default,
  plain: Text.default,
};

const WHITE = {
  background: {
    enabled: Fill.static['always-white-default'],
    disabled: Fill.static['always-white-disabled'],
  },
  border: {
    enabled: Stroke.static['always-white-mid'],
    disabled: Stroke.static['always-white-disabled'],
  },
  onFill: Text.static['always-black'],
  plain: Text.static['always-white'],
};

/** Styles and colours may come with remote content, so one that is unknown still gives a button. */
export function buttonLook(style: ButtonStyle, color: ButtonColor, disabled: boolean): ButtonLook {
  const scheme = color === 'default' ? OWN : WHITE;
  const state = disabled ? 'disabled' : 'enabled';
  const enabled = { primary: scheme.onFill, secondary: scheme.plain, tertiary: scheme.plain };
  const greyed = color === 'always-white' ? Text.static['always-black-disabled'] : Text.disabled;
  return {
    background: style === 'primary' ? scheme.background[state] : undefined,
    border: style === 'secondary' ? scheme.border[state] : undefined,
    content: disabled ? greyed : (enabled[style] ?? Text.default),
  };
}
