interface Props {
  percentage?: number | string;
}

export function ProgressBar(_: Props) {
  return null;
}
