import { memo, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { ASSET_HOST } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import { logError } from '@/utils/logError';
import { iconLabel, recolour } from './iconFile';

type Length = number | `${number}%`;

export interface SvgProps {
  /** The name of an icon, such as "arrow-narrow-left". */
  icon?: string;
  /** The URL of an SVG to render in its own colours. Ignored when `icon` is set. */
  uri?: string;
  size?: number;
  width?: Length;
  height?: Length;
  /** Icons are outlines by default; filled shapes are only visible with this set. */
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  onPress?(): void;
  /** The accessible name of a pressable icon. */
  'aria-label'?: string;
}

async function fetchSvg(url: string): Promise<string> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${response.status} for ${url}`);
  const file = await response.text();
  // A captive portal sends its own page with status 200, which must not be cached as the icon.
  if (!file.includes('<svg')) throw new Error(`No SVG at ${url}`);
  return file;
}

const cachedFiles = new Map<string, string>();
const pendingRequests = new Map<string, Promise<string>>();

/** Concurrent callers share one request. A failure is not cached, so the next mount retries. */
function loadSvg(url: string): Promise<string> {
  let request = pendingRequests.get(url);
  if (!request) {
    request = fetchSvg(url)
      .then((file) => {
        cachedFiles.set(url, file);
        return file;
      })
      .finally(() => pendingRequests.delete(url));
    pendingRequests.set(url, request);
  }
  return request;
}

/** Fetches an SVG. The previous one stays while the next is loading, or if that fails. */
function useSvgFile(url: string): string {
  const [file, setFile] = useState(() => cachedFiles.get(url) ?? '');
  useEffect(() => {
    if (!url) return;
    const cached = cachedFiles.get(url);
    if (cached) {
      setFile(cached);
      return;
    }
    let isCurrent = true;
    loadSvg(url).then(
      (text) => isCurrent && setFile(text),
      (error) => isCurrent && logError('Error fetching SVG:', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [url]);
  return file;
}

/** An icon from the asset host in the theme's colours. Renders empty space until it loads. */
export const Svg = memo(function CustomSvg({
  icon = '',
  uri = '',
  size = 24,
  width = size,
  height = size,
  fill,
  stroke,
  strokeWidth = 2,
  onPress,
  'aria-label': label = iconLabel(icon),
}: SvgProps) {
  const { theme } = useTheme();
  const file = useSvgFile(icon ? `${ASSET_HOST}app/images/svg/icons/${icon}.svg` : uri);
  if (!icon && !uri) return null;

  const colours = { fill, stroke: stroke || Color.Icon.default[theme], strokeWidth };
  const xml = icon ? recolour(file, colours) : file;
  const placeholder = <View style={{ width, height }} />;
  const image = file ? (
    <SvgXml
      xml={xml}
      override={{ width, height, 'aria-hidden': true }}
      fallback={placeholder}
      onError={() => {}}
    />
  ) : (
    placeholder
  );
  if (!onPress) return image;
  return (
    <Pressable role="button" aria-label={label} hitSlop={12} onPress={onPress}>
      {image}
    </Pressable>
  );
});
