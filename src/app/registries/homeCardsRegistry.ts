export { AssetCard } from '@/screens/fd/sections/AssetCard';
export { TaxSavingFDCard } from '@/screens/fd/sections/TaxSavingFDCard';
export { FdCardComponent } from '@/screens/home/legacy/FdCardComponent';
export { HighlightsCardComponent as HighlightsCard } from '@/screens/home/legacy/HighlightsCardComponent';
export { InvestmentCards } from '@/screens/home/legacy/InvestmentCards';
export { TrustCards } from '@/screens/home/legacy/TrustCards';
export { BlogsComponent as Blogs } from '@/screens/home/sections/BlogsComponent';
export { UserStateCard } from '@/screens/home/sections/UserStateCard';
