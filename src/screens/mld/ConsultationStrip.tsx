import { openDocument } from '@/components/bonds/sections/openDocument';
import { BottomStripComponent } from '@/components/common/BottomStripComponent';
import { CONSULTATION_URL } from '@/settings/company';

export function ConsultationStrip() {
  return (
    <BottomStripComponent
      message="Book a free consultation with our expert"
      buttonText="Book Now"
      buttonAction={() => openDocument(CONSULTATION_URL)}
    />
  );
}
