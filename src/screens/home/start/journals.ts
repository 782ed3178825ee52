// What these journals hold is gone on with at every start and sign-in, whichever page is opened.
import '@/components/bonds/orders/bondOrders';
import '@/services/kivo/kivoPayments';
import '@/components/unlistedEquity/orders/shareOrders';
import '@/components/bonds/transactions/bidCancellations';
import '@/screens/ipo/bid/confirm/bids';
import '@/screens/usStocks/setup/applications';
import '@/components/bullions/orders/purchases';
import '@/components/bullions/orders/sales';
import '@/components/bullions/sips/endings';
import '@/components/bullions/sips/setups';
