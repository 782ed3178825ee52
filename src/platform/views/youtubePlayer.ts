/** The address of a player that starts at once and leaves no cookies before it is used. */
export const youtubePlayer = (id: string): string =>
  `https://www.youtube-nocookie.com/embed/${encodeURIComponent(id)}?autoplay=1&playsinline=1&rel=0`;
