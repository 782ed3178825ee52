export { DropDownPickerModal } from '@/components/common/dropDown/DropDownPickerModal';
export { ErrorBoundary } from '@/components/common/ErrorBoundary';
export { CountryPickerModal } from '@/components/common/sheets/CountryPickerModal';
export { ToolTipModal } from '@/components/common/sheets/ToolTipModal';
export { AppRatingModal } from '@/components/engagement/rating/AppRatingModal';
export { AppDebugModal } from '@/components/staff/AppDebugModal';
export { ChangeServerModal } from '@/components/staff/ChangeServerModal';
