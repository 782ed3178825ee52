/** Names the shares, since the user may be on another page by now. */
export const notPlacedText = (name = 'these shares', missing: 'signed' | 'paid') =>
  `Your order for ${name} was not ${missing}, so it has not been placed. To buy the shares, please order them again.`;
