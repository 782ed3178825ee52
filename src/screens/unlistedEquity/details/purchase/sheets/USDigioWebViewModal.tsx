interface Props {
  visible: boolean;
  uri: string;
  title?: string;
  /**
   * Called once per showing. The URL is absent if the user closed the view, and empty if the page
   * asked to be closed.
   */
  onClose(report: { digioCallbackUrl?: string }): void;
}

export function USDigioWebViewModal(_props: Props) {
  return null;
}
