import type { UnlistedEquityAsset } from '@/api/unlistedRecords';

const MAX_WORDS = 17;

export function shortenDescription(description: string): string {
  const words = description.split(' ');
  return words.length > MAX_WORDS ? `${words.slice(0, MAX_WORDS).join(' ')}...` : description;
}

/** The sector, after the share's state unless that is the usual "unlisted": "Listed • Banking". */
export function describeShare({ shareState = '', company }: UnlistedEquityAsset): string {
  const state = shareState === 'unlisted' ? '' : shareState;
  return [state.charAt(0).toUpperCase() + state.slice(1), company?.sector]
    .filter(Boolean)
    .join(' • ');
}
