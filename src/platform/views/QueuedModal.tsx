import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { createEmitter } from '@/utils/createEmitter';
import { coverScreen } from '../covers';
import { markMoving } from '../movingLayers';

/** The modals of one presenter, in order of opening. The first one is on screen. */
function createQueue() {
  const ids = new Set<string>();
  const changes = createEmitter<void>();
  return {
    subscribe: changes.subscribe,
    first: (): string | undefined => [...ids][0],
    add(id: string) {
      ids.add(id);
      changes.emit();
    },
    remove(id: string) {
      if (ids.delete(id)) changes.emit();
    },
  };
}

const APP = { queue: createQueue(), isReady: true };

/** The app itself, or the enclosing modal, which can present only while it is fully shown. */
const Presenter = createContext(APP);

/** An unmounted modal fires no `onDismiss`, so wait this long for its animation to end. */
const UNMOUNT_DELAY_MS = 500;
/** iOS fires no events for a modal that it didn't present, such as one on a covered screen. */
const EVENT_TIMEOUT_MS = 2000;

/** The number of modals that a view is inside of. */
export const ModalLevel = createContext(0);

type Phase = 'closed' | 'waiting' | 'presenting' | 'stalled' | 'shown' | 'dismissing';

/**
 * Use this instead of `Modal`. iOS silently drops a modal that is presented while a sibling is
 * open or in transition, so on iOS it waits until the other one has closed. To show a modal above
 * an open one, render it inside that one.
 */
export function QueuedModal({ children, ...props }: ModalProps) {
  const { visible = true } = props;
  const level = use(ModalLevel);
  // Before the effects of what it covers, which may speak.
  useLayoutEffect(() => (visible ? coverScreen(level) : undefined), [visible, level]);
  const SystemModal = Platform.OS === 'ios' ? IosModal : Modal;
  return (
    <SystemModal {...props}>
      <ModalLevel value={level + 1}>{children}</ModalLevel>
    </SystemModal>
  );
}

function IosModal({
  visible = true,
  animationType,
  onShow,
  onDismiss,
  children,
  ...props
}: ModalProps) {
  const { queue, isReady } = use(Presenter);
  const id = useId();
  const [nested] = useState(createQueue);
  const [phase, setPhase] = useState<Phase>('closed');
  const isFirst = useSyncExternalStore(queue.subscribe, () => queue.first() === id);
  const hasNested = useSyncExternalStore(nested.subscribe, () => nested.first() !== undefined);
  const shouldShow = visible && isReady;

  // Let transitions finish: iOS ignores a dismissal during the presentation.
  if (shouldShow) {
    if (phase === 'closed') setPhase('waiting');
    if (phase === 'waiting' && isFirst) setPhase('presenting');
  } else {
    if (phase === 'waiting' || phase === 'stalled') setPhase('closed');
    // Nested modals close first, or iOS would dismiss them instead of this one.
    if (phase === 'shown' && !hasNested) setPhase('dismissing');
  }

  useLayoutEffect(() => {
    if (phase === 'closed' || phase === 'stalled') queue.remove(id);
    if (phase === 'waiting' || phase === 'shown') queue.add(id);
  }, [phase, queue, id]);

  useEffect(
    () => () => {
      if (queue.first() === id) setTimeout(() => queue.remove(id), UNMOUNT_DELAY_MS);
      else queue.remove(id);
    },
    [queue, id],
  );

  const handleDismiss = () => {
    queue.remove(id);
    setPhase('closed');
    onDismiss?.();
  };

  const handleTimeout = useEffectEvent(() => {
    if (phase === 'presenting') setPhase('stalled');
    else handleDismiss();
  });
  useEffect(() => {
    if (phase !== 'presenting' && phase !== 'dismissing') return;
    const endMove = markMoving();
    const timer = setTimeout(handleTimeout, EVENT_TIMEOUT_MS);
    return () => {
      endMove();
      clearTimeout(timer);
    };
  }, [phase]);

  if (phase === 'closed' || phase === 'waiting') return null;
  // A page that is removed takes all its modals along at once. iOS ignores the dismissal of the outer
  // one while a nested one slides out, so that one must go without an animation.
  const goesAtOnce = queue !== APP.queue && phase === 'shown';
  return (
    <Modal
      {...props}
      animationType={goesAtOnce ? 'none' : animationType}
      visible={phase !== 'dismissing'}
      onShow={(event) => {
        setPhase('shown');
        onShow?.(event);
      }}
      onDismiss={handleDismiss}
    >
      <Presenter value={{ queue: nested, isReady: phase === 'shown' && shouldShow }}>
        {children}
      </Presenter>
    </Modal>
  );
}
