/*
 * Renders an answer as text, either from a plain string or from a list of runs. Runs are nested in
 * one text element so that they wrap together as a paragraph, and those with a URL become links. A
 * failure to open a link is swallowed, so a press then has no visible effect.
 */
import type { TextStyle } from 'react-native';
import type { AnswerVariant, RichAnswer } from '@/constants/faqs/types';
import { openUrl } from '@/platform/links';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';

const BASE_COLORS = { gray: 'gray', secondary: legacyColors.secondary } as const;

/**
 * Applied after the base colour: `primary`, `blue` and `red` replace it, while `bold` and
 * `underlined` set none and keep it.
 */
const RUN_STYLES: Readonly<Record<AnswerVariant, TextStyle>> = {
  bold: { fontWeight: 'bold' },
  underlined: { fontWeight: '600', textDecorationLine: 'underline' },
  primary: { color: legacyColors.primary },
  blue: { color: 'blue' },
  red: { color: 'red' },
};

interface Props {
  answer: string | RichAnswer;
  style?: TextStyle;
}

/** An answer with its links. The answer's own colour overrides the one in `style`. */
export function FaqAnswer({ answer, style }: Props) {
  if (typeof answer === 'string') return <TextComponent style={style}>{answer}</TextComponent>;

  // With `color: 'secondary'` and a grey `style`, the whole answer turns secondary. Without
  // `color`, the grey stays.
  const color = answer.color ? BASE_COLORS[answer.color] : style?.color;
  return (
    <TextComponent style={[style, color !== undefined && { color }]}>
      {answer.runs.map((run, index) => {
        if (typeof run === 'string') return run;
        const { text, variant, url } = run;
        return (
          <TextComponent
            // biome-ignore lint/suspicious/noArrayIndexKey: the runs never change their order
            key={index}
            style={[color !== undefined && { color }, RUN_STYLES[variant]]}
            role={url ? 'link' : undefined}
            onPress={url ? () => open(url) : undefined}
          >
            {text}
          </TextComponent>
        );
      })}
    </TextComponent>
  );
}

/** Ignores URLs that the device can't open. */
const open = (url: string) => openUrl(url).catch(() => {});
