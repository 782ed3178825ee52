export { SoldBar as ProgressBar } from '@/components/bonds/sections/SoldBar';
