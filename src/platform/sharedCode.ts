// Phone bundles are not split.
export {};
