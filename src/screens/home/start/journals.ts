// What these journals hold is gone on with at every start and sign-in, whichever page is opened.
import '@/components/bonds/orders/bondOrders';
import '@/components/bonds/transactions/bidCancellations';
import '@/screens/ipo/bid/confirm/bids';
import '@/screens/usStocks/setup/applications';
