// What these journals hold is gone on with at every start and sign-in, whichever page is opened.
import '@/components/bonds/orders/bondOrders';
import '@/components/bullions/orders/purchases';
import '@/components/bullions/orders/sales';
