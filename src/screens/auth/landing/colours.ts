export const BRAND_ORANGE = 'rgba(241, 93, 42, 1)';
