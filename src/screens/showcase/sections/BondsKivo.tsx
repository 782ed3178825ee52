import { useState } from 'react';
import { KivoMigratingModal } from '@/components/bonds/kivo/KivoMigratingModal';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Case } from '../Case';

function Example({ label, type }: { label: string; type: string }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <RegularButton size="S" style="secondary" label={label} onPress={() => setIsVisible(true)} />
      <KivoMigratingModal
        kivoType={type}
        kivoAssetCode="godavari1"
        modalVisible={isVisible}
        setModalVisible={setIsVisible}
      />
    </>
  );
}

export default function BondsKivo() {
  return (
    <Case name="KivoMigratingModal" inRow>
      <Example label="For a bond" type="kivoBondsItems" />
      <Example label="For the KYC" type="profile" />
    </Case>
  );
}
