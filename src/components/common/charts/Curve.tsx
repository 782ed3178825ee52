/*
 * Draws the chart's line as one SVG path, with an optional gradient area beneath it. The area
 * reuses the line's path and closes it along the bottom edge.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { type Position, toSvgPath } from './chartGeometry';

interface Props {
  positions: readonly (Position | undefined)[];
  width: number;
  height: number;
  color: string;
  /** Fills the area under the line, fading downwards. */
  areaColor?: string;
}

export function Curve({ positions, width, height, color, areaColor }: Props) {
  // The fill refers to the gradient by id, so each curve needs its own.
  const gradient = useId();
  const line = toSvgPath(positions, width);
  if (!line) return null;
  // The area closes below the first point that has a position. If the first value is missing and
  // the next is at x 50, the path ends in `H50Z`, not at 0.
  const start = positions.find((position) => position)?.x ?? 0;
  return (
    <Svg aria-hidden width={width} height={height} style={StyleSheet.absoluteFill}>
      {areaColor && (
        <>
          <Defs>
            <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={areaColor} stopOpacity={0.4} />
              <Stop offset="1" stopColor={areaColor} stopOpacity={0} />
            </LinearGradient>
          </Defs>
          <Path d={`${line}V${height}H${start}Z`} fill={`url(#${gradient})`} />
        </>
      )}
      <Path d={line} stroke={color} strokeWidth={2} strokeLinejoin="round" fill="none" />
    </Svg>
  );
}
