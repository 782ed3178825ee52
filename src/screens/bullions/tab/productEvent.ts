interface Product {
  productCode: string;
  productName: string;
}

/** The event of a product's button, which is logged only once the product's name is known. */
export const productEvent = ({ productCode, productName }: Product, name: string, prefix = '') => ({
  eventName: productName && `${prefix}${productName}${name}`,
  eventData: { productCode, productType: 'bullion' },
});
