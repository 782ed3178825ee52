interface Props {
  stepNumber: 1 | 3 | 5;
}

export function InvestmentSteps(_props: Props) {
  return null;
}
