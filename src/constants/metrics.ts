import { Dimensions, PixelRatio } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { Space } from '@/theme/roles';

// Read once at startup: these don't update when a foldable is folded or the window is resized. Use
// them for sizes that fit any window, and `useWindowDimensions` for what is as wide as the window.
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');
export const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');
export const hasNotch = deviceInfo.hasNotch;

/** The window width minus the screen's side margins. */
export const CONTENT_WIDTH = windowWidth - 2 * Space.S7;

/** For the cards of a row that scrolls sideways: the next one has to show at the edge. */
export const cardWidth = (size: number) => Math.min(size, 0.8 * windowWidth);

/** Phones are up to 440 wide: more room is no reason to enlarge margins and text. */
const scaledWidth = Math.min(windowWidth, 440);

/** For sizes designed for a window of 360 by 640. */
export const scaleFactor = Math.min(scaledWidth / 360, windowHeight / 640);

export const CUSTOM_FONT_SCALE_FACTOR_BOLD = 2;

/** Most phones are at least 360 wide. */
export const isNarrow = windowWidth < 360;

/** Only a phone whose user has enlarged the display is narrower than 320: all is shown larger there. */
export const isEnlarged = windowWidth < 320;

/**
 * For text that just fits a window 320 wide. It shrinks with the space that margins and paddings
 * leave, and an enlarged display shows it about as large as any other.
 */
export const fitEnlarged = (size: number) =>
  isEnlarged ? (size * (windowWidth - 64)) / (320 - 64) : size;

export const fitText = <Style extends { fontSize?: number }>(style: Style): Style =>
  style.fontSize ? { ...style, fontSize: fitEnlarged(style.fontSize) } : style;

/** On a narrow phone less fits on a line, and fixed breaks would leave single words. */
export const fitLineBreaks = (text: string) =>
  isNarrow ? text.replaceAll('-\n', '-').replaceAll('\n', ' ') : text;

const scale = (size: number, factor: number) =>
  Math.round(PixelRatio.roundToNearestPixel(size * factor));

/** For sizes designed for a window 320 wide. */
export const scaleWidth = (size: number) => scale(size, scaledWidth / 320);

/** For sizes designed for a window 812 high. */
export const scaleHeight = (size: number) => scale(size, windowHeight / 812);

export const scaleFont = (size: number) => scale(size, PixelRatio.getFontScale());
