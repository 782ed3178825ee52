import { useState } from 'react';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { Layer } from '@/components/common/sheets/Layer';
import { AppDebugModal } from '@/components/staff/AppDebugModal';
import { ChangeServerModal } from '@/components/staff/ChangeServerModal';
import { SideDrawerModal } from '@/screens/more/legacy/SideDrawerModal';
import { Case } from '../Case';

export default function Staff() {
  const [showsForm, setShowsForm] = useState(false);
  const [showsServers, setShowsServers] = useState(false);
  const [showsDrawer, setShowsDrawer] = useState(false);
  const closeForm = () => setShowsForm(false);
  return (
    <>
      <Case name="AppDebugModal: in a layer that its owner opens" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Switch user"
          onPress={() => setShowsForm(true)}
        />
        <Layer
          isOpen={showsForm}
          label="Switch user"
          animationType="slide"
          transparent={false}
          onBack={closeForm}
        >
          <AppDebugModal close={closeForm} />
        </Layer>
      </Case>
      <Case name="ChangeServerModal" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Server"
          onPress={() => setShowsServers(true)}
        />
        <ChangeServerModal show={showsServers} setShow={setShowsServers} />
      </Case>
      <Case name="SideDrawerModal: with the staff's entries if one of them is signed in" inRow>
        <RegularButton
          size="S"
          style="secondary"
          label="Account"
          onPress={() => setShowsDrawer(true)}
        />
        <SideDrawerModal drawerOpen={showsDrawer} setDrawerOpen={setShowsDrawer} />
      </Case>
    </>
  );
}
