import { useAppSelector } from '@/store/store';
import { PortfolioOfferCard } from '../invitations/PortfolioOfferCard';

/** The offers that the server has for the user, if any. */
export function Offers() {
  const currentUserState = useAppSelector(({ userKYC }) => userKYC.currentUserState);
  const hasOffers = currentUserState.offerBanner?.some(({ isVisible }) => isVisible);
  return hasOffers && <PortfolioOfferCard currentUserState={currentUserState} />;
}
