import type { SharedImage } from './shareImage';

export async function shareImage({ image, name, message }: SharedImage): Promise<void> {
  const blob = await (await fetch(image)).blob();
  const file = new File([blob], `${name}.jpg`, { type: 'image/jpeg' });
  const content = { files: [file], text: message };
  // Many desktop browsers have no Web Share API, or share no files.
  if (navigator.canShare?.(content)) return navigator.share(content);

  const { showSystemPrompt } = await import('./simulator/systemPrompt');
  const choice = await showSystemPrompt({
    title: file.name,
    message,
    choices: ['Save picture', 'Close'],
  });
  if (choice !== 'Save picture') throw new Error('The picture was not shared.');
  const link = document.createElement('a');
  link.href = image;
  link.download = file.name;
  link.click();
}
