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
  /** The address of a drawing that keeps its own colours. Used without `icon` only. */
  uri?: string;
  size?: number;
  width?: Length;
  height?: Length;
  /** Icons are lines; a filled shape shows only with a colour given here. */
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  onPress?(): void;
  /** Names the icon when it can be pressed. */
  'aria-label'?: string;
}

async function readFile(address: string): Promise<string> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${answer.status} for ${address}`);
  return answer.text();
}

/** The file at an address. While another one is fetched, and when that fails, the last one stays. */
function useFile(address: string): string {
  const [file, setFile] = useState('');
  useEffect(() => {
    if (!address) return;
    let isNewest = true;
    readFile(address).then(
      (text) => isNewest && setFile(text),
      (error) => isNewest && logError('Error fetching SVG:', error),
    );
    return () => {
      isNewest = false;
    };
  }, [address]);
  return file;
}

/** An icon of the asset host in the colours of the theme. Its place stays empty until it is there. */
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
  const file = useFile(icon ? `${ASSET_HOST}app/images/svg/icons/${icon}.svg` : uri);
  if (!icon && !uri) return null;

  const colours = { fill, stroke: stroke || Color.Icon.default[theme], strokeWidth };
  const xml = icon ? recolour(file, colours) : file;
  const place = <View style={{ width, height }} />;
  const drawing = file ? (
    <SvgXml xml={xml} override={{ width, height }} fallback={place} onError={() => {}} />
  ) : (
    place
  );
  if (!onPress) return drawing;
  return (
    <Pressable role="button" aria-label={label} hitSlop={12} onPress={onPress}>
      {drawing}
    </Pressable>
  );
});
