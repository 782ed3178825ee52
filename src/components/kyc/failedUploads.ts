import { onSignOut } from '@/http/signOutWatch';
import { store } from '@/store/store';
import { fileKey, filesUnderReview } from '@/store/userKYC/completeness';
import { updateUserDocument } from '@/store/userKYC/refresh';

interface FailedUpload {
  /** The document's name. */
  name: string;
  /** The files that it would have replaced. */
  earlier: string;
}

const failed = new Map<string, FailedUpload>();
onSignOut(() => failed.clear());

/** Names the files for a comparison. */
export function listFiles(type: string): string {
  const { tpdData, userDocs } = store.getState().userKYC;
  return filesUnderReview(type, tpdData, userDocs).map(fileKey).join();
}

const isEarlierReviewed = (type: string): boolean => {
  const earlier = failed.get(type)?.earlier;
  return !!earlier && listFiles(type) === earlier;
};

/** The last upload of each document type, if it has failed. */
export const failedUploads = {
  add: (type: string, upload: FailedUpload) => failed.set(type, upload),
  remove: (type: string) => failed.delete(type),
  /** For a user who goes on without them. */
  forget: () => failed.clear(),
  /** Whether an earlier file would be reviewed in place of the one that has failed. */
  isEarlierReviewed,
  /** Resolves with the names of such documents, by what the server lists now. */
  async findReplaced(): Promise<string[]> {
    if (failed.size === 0) return [];
    await store.dispatch(updateUserDocument()); // a file may have arrived whose response was lost
    return [...failed].flatMap(([type, { name }]) => (isEarlierReviewed(type) ? name : []));
  },
};
