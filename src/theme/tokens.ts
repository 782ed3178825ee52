/*
 * Maps the palette's roles to colours named by use, each holding one string for light and one for
 * dark. The tree is built once, when the module loads, and a theme toggle does not rebuild it: a
 * component picks a leaf and indexes it with the current theme name. Some callers hold the leaf
 * itself, as `formatAmount` does, while the `Text` component takes a path such as
 * "validation.success" and looks it up in a table made from `Color.Text`. The module also
 * re-exports the shared styles, palette and size scales, so that screens can import them from one
 * place.
 */
import { roles } from './roles';
import type { ThemeName } from './ThemeContext';

export { AppStyles as default } from './appStyles';
export { GlobalColors } from './palette';
export { FontSize, FontWeight, Radius, Space } from './roles';

/** A colour for each theme: `Color.Text.default[theme]`. */
export type ThemedColor = Readonly<Record<ThemeName, string>>;

/**
 * With one argument, both themes get the same colour: `themed(primary[500])` returns that shade
 * under LIGHT and under DARK. Give the second argument whenever the dark theme must differ,
 * because leaving it out raises no error. The parameter names double as the object's keys, so they
 * must match the names in `ThemeName`; a further theme name would stop this line compiling until
 * it supplies a colour for it.
 */
const themed = (LIGHT: string, DARK = LIGHT): ThemedColor => ({ LIGHT, DARK });

/**
 * `light` and `dark` are translucent scales named after their own tone, not after the theme that
 * uses them. They often appear crosswise: the disabled text colour is `themed(dark[30],
 * light[30])`, a dark tone for the light theme and a light tone for the dark one. Swapping the two
 * because of their names would put dark on dark. The opacity scales of the other roles are used in
 * few places, so they are read from `roles` directly.
 */
const {
  primary,
  secondary,
  success,
  info,
  warning,
  error,
  neutral,
  'neutral-opacity-light': light,
  'neutral-opacity-dark': dark,
} = roles;

/**
 * The first level is the kind of element and the next is the purpose. Entries under `static` pass
 * one colour, so they stay the same in both themes; use them on surfaces that do not change
 * either. The same purpose can have different shades per kind: in the light theme
 * `validation.success` is `success[600]` for an icon but `success[700]` for text. Keys below
 * `Text` are also the source of the `TextColor` type and its lookup table, which handle a colour
 * or one level of groups, so a deeper group there would break both. `as const` makes the tree
 * readonly.
 */
export const Color = {
  Icon: {
    default: themed(neutral[900], neutral[50]),
    mid: themed(neutral[700], neutral[200]),
    dim: themed(neutral[300], neutral[400]),
    disabled: themed(dark[30], light[30]),
    brand: {
      primary: themed(primary[500]),
      'primary-hover': themed(primary[600], primary[400]),
      'primary-disabled': themed(primary[100], primary[700]),
    },
    link: {
      default: themed(primary[500]),
      hover: themed(primary[600], primary[400]),
      disabled: themed(dark[30], light[30]),
    },
    'on-primary': {
      default: themed(primary['on-primary']),
      mid: themed(light[80]),
      dim: themed(light[70]),
      disabled: themed(dark[40], light[40]),
    },
    static: {
      'always-white': themed(neutral.white),
      'always-white-mid': themed(light[80]),
      'always-white-dim': themed(light[70]),
      'always-white-disabled': themed(light[40]),
      'always-black': themed(neutral['brand-black']),
      'always-black-mid': themed(dark[70]),
      'always-black-dim': themed(dark[50]),
      'always-black-disabled': themed(dark[30]),
    },
    validation: {
      success: themed(success[600], success[100]),
      error: themed(error[500], error[100]),
      warning: themed(warning[600], warning[100]),
      info: themed(info[500], info[100]),
    },
    inverse: {
      default: themed(neutral.white),
      mid: themed(light[80], dark[70]),
      dim: themed(light[70], dark[50]),
      disabled: themed(light[40], dark[30]),
    },
  },
  Text: {
    default: themed(neutral[900], neutral[50]),
    mid: themed(neutral[500], neutral[300]),
    dim: themed(neutral[300], neutral[400]),
    disabled: themed(dark[30], light[30]),
    brand: {
      primary: themed(primary[500]),
      hover: themed(primary[600], primary[400]),
      disabled: themed(primary[100], primary[700]),
    },
    link: {
      default: themed(primary[500]),
      hover: themed(primary[600], primary[400]),
      disabled: themed(dark[30], light[30]),
    },
    'on-primary': {
      default: themed(primary['on-primary']),
      mid: themed(light[80]),
      dim: themed(light[70]),
      disabled: themed(light[40]),
    },
    static: {
      'always-white': themed(neutral.white),
      'always-white-mid': themed(light[80]),
      'always-white-dim': themed(light[70]),
      'always-white-disabled': themed(light[40]),
      'always-black': themed(neutral['brand-black']),
      'always-black-mid': themed(dark[70]),
      'always-black-dim': themed(dark[50]),
      'always-black-disabled': themed(dark[30]),
    },
    validation: {
      success: themed(success[700], success[100]),
      error: themed(error[600], error[100]),
      warning: themed(warning[700], warning[100]),
      info: themed(info[500], info[100]),
    },
    inverse: {
      default: themed(neutral.white, neutral.black),
      mid: themed(light[80], dark[70]),
      dim: themed(light[70], dark[50]),
      disabled: themed(light[40], light[30]),
    },
  },
  Fill: {
    default: themed(neutral['brand-light'], neutral[800]),
    secondary: themed(neutral[50], neutral[700]),
    tertiary: themed(neutral[100], neutral[600]),
    disabled: themed(dark[8], light[5]),
    highlight1: themed(secondary[500]),
    highlight2: themed(secondary[700], secondary[400]),
    brand: {
      primary: themed(primary[500]),
      'primary-light': themed(roles['primary-opacity'][10], roles['primary-opacity'][20]),
      disabled: themed(primary[100], primary[900]),
    },
    static: {
      'always-white-default': themed(neutral.white),
      'always-white-secondary': themed(light[80]),
      'always-white-tertiary': themed(light[60]),
      'always-white-dim': themed(light[10]),
      'always-white-disabled': themed(light[40]),
      'always-black-default': themed(neutral['brand-black']),
      'always-black-secondary': themed(dark[80]),
      'always-black-tertiary': themed(dark[60]),
      'always-black-disabled': themed(dark[30]),
    },
    validation: {
      success: themed(success[500], success[600]),
      'success-hover': themed(success[700]),
      'success-pressed': themed(success[800]),
      'success-dim': themed(roles['success-opacity'][10], roles['success-opacity'][30]),
      error: themed(error[500]),
      'error-hover': themed(error[600]),
      'error-pressed': themed(error[700], error[800]),
      'error-dim': themed(roles['error-opacity'][10], roles['error-opacity'][30]),
      warning: themed(warning[500], warning[600]),
      'warning-hover': themed(warning[600], warning[700]),
      'warning-pressed': themed(warning[700], warning[800]),
      'warning-dim': themed(roles['warning-opacity'][10], roles['warning-opacity'][30]),
      info: themed(info[500]),
      'info-hover': themed(info[600]),
      'info-pressed': themed(info[700], info[600]),
      'info-dim': themed(roles['info-opacity'][10], roles['info-opacity'][40]),
    },
    inverse: {
      default: themed(neutral[800], neutral[100]),
      secondary: themed(dark[70], light[80]),
      tertiary: themed(dark[50], light[60]),
      disabled: themed(dark[30], light[40]),
    },
    opacity: {
      100: themed(dark[8], light[10]),
      200: themed(dark[15], light[20]),
      300: themed(dark[30], light[50]),
      400: themed(dark[50], light[70]),
      'always-dark': themed(dark[90]),
    },
  },
  Stroke: {
    default: themed(dark[10], light[15]),
    mid: themed(dark[20], light[20]),
    strong: themed(neutral.black, neutral.white),
    disabled: themed(dark[8], light[10]),
    brand: {
      primary: themed(primary[500]),
      hover: themed(primary[600], primary[400]),
      dim: themed(roles['primary-opacity'][50]),
    },
    static: {
      'always-white': themed(light[10]),
      'always-white-mid': themed(light[30]),
      'always-white-strong': themed(roles.white),
      'always-white-disabled': themed(light[5]),
      'always-black': themed(dark[10]),
      'always-black-mid': themed(dark[30]),
      'always-black-strong': themed(neutral['brand-black']),
      'always-black-disabled': themed(dark[8]),
    },
    inverse: {
      default: themed(light[10], dark[10]),
      mid: themed(light[30], dark[30]),
      strong: themed(roles.white, roles['brand-black']),
      disabled: themed(light[5], dark[8]),
    },
    validation: {
      success: themed(success[500], success[300]),
      'success-hover': themed(success[600], success[200]),
      'success-dim': themed(roles['success-opacity'][40], roles['success-opacity'][60]),
      error: themed(error[500], error[400]),
      'error-hover': themed(error[600], error[300]),
      'error-dim': themed(roles['error-opacity'][30], roles['error-opacity'][60]),
      warning: themed(warning[500]),
      'warning-hover': themed(warning[600], warning[400]),
      'warning-dim': themed(roles['warning-opacity'][50]),
      info: themed(info[500], info[300]),
      'info-hover': themed(info[600], info[200]),
      'info-dim': themed(roles['info-opacity'][30], info[400]),
    },
    opacity: {
      100: themed(dark[8], light[10]),
      200: themed(dark[10], light[20]),
      300: themed(dark[30], light[50]),
      400: themed(dark[50], light[70]),
    },
  },
  Canvas: {
    default: themed(neutral[50], neutral[900]),
    alternate: themed(neutral['brand-light'], neutral[800]),
  },
  OverlayColors: {
    default: themed(roles['overlay-light'], roles['overlay-dark']),
  },
} as const;
