/*
 * Contains the two sheets that follow a refused bank account: one gives the reason and offers two
 * ways on, the other takes a photo of a proof. Neither keeps state; the caller opens and closes
 * them through `isOpen` and reacts to their callbacks.
 */
import { StyleSheet, View } from 'react-native';
import type { ThirdPartyData, UserDocument } from '@/api/userRecords';
import type { IconName } from '@/assets/glyphs';
import { Icon } from '@/components/common/Icon';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { AppStyles } from '@/theme/appStyles';
import { legacyColors } from '@/theme/palette';
import { TextComponent } from '@/theme/TextComponent';
import { Space } from '@/theme/tokens';
import { uploadVerb } from '../documents/documentTypes';
import { UploadDocComponent } from '../documents/UploadDocComponent';

/**
 * Neither callback closes the sheet by itself, so the caller has to set `isOpen` to false in both.
 */
interface FailureProps {
  isOpen: boolean;
  reason: string;
  onUpload(): void;
  onRetry(): void;
}

/** Stays open until the user has chosen how to go on. */
export function FailureSheet({ isOpen, reason, onUpload, onRetry }: FailureProps) {
  // No handler is passed for a press outside, the back button or a swipe, unlike in `ProofSheet`.
  // Dismissing the sheet would leave the refusal unanswered.
  return (
    <Sheet isOpen={isOpen} label="Sorry!" padding={Space.S9} style={styles.sheet}>
      <Icon name="close-circle-outline" size={48} color="red" />
      <TextComponent role="heading" style={styles.sorry}>
        Sorry!
      </TextComponent>
      <TextComponent style={styles.reason}>{reason}</TextComponent>
      <View style={styles.choices}>
        <Choice icon="upload" label="Upload Bank Proof" onPress={onUpload} />
        <Choice icon="credit-card-outline" label="Re-Enter Account Number" onPress={onRetry} />
      </View>
    </Sheet>
  );
}

interface ChoiceProps {
  icon: IconName;
  label: string;
  onPress(): void;
}

/**
 * `FailureSheet` above can use this constant because it reads it only when it renders, after the
 * module has been loaded.
 */
const Choice = ({ icon, label, onPress }: ChoiceProps) => (
  <Touchable onPress={onPress} style={styles.choice}>
    <Icon name={icon} size={24} color={legacyColors.secondary} />
    <TextComponent style={styles.choiceLabel}>{label}</TextComponent>
  </Touchable>
);

/**
 * The position gives the number on the screen, so the first reads "1. Cancelled Cheque". The text
 * is also the React key and must be unique.
 */
const PROOFS = ['Cancelled Cheque', 'Bank Statement', 'Passbook First Page'];

interface ProofProps {
  isOpen: boolean;
  onClose(): void;
  owner?: ThirdPartyData;
  documents: readonly UserDocument[];
  /**
   * The sheet stays open after an upload unless the caller closes it.
   */
  onUploaded(): void;
}

export function ProofSheet({ isOpen, onClose, owner, documents, onUploaded }: ProofProps) {
  // Used as the label of the sheet, its heading and the title of the picker. It depends on
  // `documents`, so it can change while the sheet is open, once the list has been reloaded.
  const title = `${uploadVerb(documents, 'bank')} your bank proof`;
  return (
    <Sheet
      isOpen={isOpen}
      label={title}
      onPressOutside={onClose}
      onBack={onClose}
      onSwipeDown={onClose}
      padding={Space.S7}
      style={styles.proof}
    >
      <TextComponent role="heading" style={AppStyles.heading1}>
        {title}
      </TextComponent>
      <TextComponent>Please upload a photo of any one of the following:</TextComponent>
      <View>
        {PROOFS.map((proof, index) => (
          <TextComponent key={proof}>{`${index + 1}. ${proof}`}</TextComponent>
        ))}
      </View>
      <UploadDocComponent
        type="bank"
        pickerTitle={title}
        owner={owner}
        documents={documents}
        onUploaded={onUploaded}
      />
    </Sheet>
  );
}

/**
 * `sheet` centres its children, so `choices` has to stretch itself to the full width; otherwise
 * its rows would be only as wide as their content.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: Space.S6 },
  sorry: { fontSize: 18, fontWeight: 'bold', color: 'red' },
  reason: { fontSize: 14, fontWeight: 'bold', textAlign: 'center' },
  choices: { alignSelf: 'stretch', marginTop: Space.S5 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, paddingVertical: Space.S6 },
  choiceLabel: { flex: 1, fontSize: 14, fontWeight: 'bold', color: legacyColors.secondary },
  proof: { gap: Space.S6 },
});
