export const toPaise = (rupees: number): number => Math.round(rupees * 100) / 100;
