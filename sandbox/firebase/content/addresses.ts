/** Where the things lie that the configuration points to. */
export interface Addresses {
  /** Below "app/images/" of the asset host. */
  picture(path: string): string;
  /** On the public web site. */
  web(path: string): string;
}
