interface Props {
  stepNumber: number;
}

export function InvestmentSteps(_: Props) {
  return null;
}
