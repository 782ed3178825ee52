import { Dimensions, PixelRatio } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { Space } from '@/theme/roles';

// Read once, when the app starts: turning the phone or resizing the window changes none of these.
export const { width: windowWidth, height: windowHeight } = Dimensions.get('window');
export const { width: screenWidth, height: screenHeight } = Dimensions.get('screen');
export const hasNotch = deviceInfo.hasNotch;

/** The window's width within the margins of a screen. */
export const CONTENT_WIDTH = windowWidth - 2 * Space.S7;

/** For sizes drawn for a window of 360 by 640. */
export const scaleFactor = Math.min(windowWidth / 360, windowHeight / 640);

export const CUSTOM_FONT_SCALE_FACTOR_BOLD = 2;

const scale = (size: number, factor: number) =>
  Math.round(PixelRatio.roundToNearestPixel(size * factor));

/** For sizes drawn for a window 320 wide. */
export const scaleWidth = (size: number) => scale(size, windowWidth / 320);

/** For sizes drawn for a window 812 high. */
export const scaleHeight = (size: number) => scale(size, windowHeight / 812);

export const scaleFont = (size: number) => scale(size, PixelRatio.getFontScale());
