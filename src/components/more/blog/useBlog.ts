import { useState } from 'react';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { useRemoteConfig } from '@/hooks/useRemoteConfig';
import { AnalyticsService } from '@/services/AnalyticsService';
import { BLOG_URL } from '@/settings/company';
import type { BlogEntry } from '@/store/appData';

const POSTS_SHOWN = 3;

/** The newest posts of the company's blog, and the page that is open. */
export function useBlog() {
  const posts = useRemoteConfig('blogs')?.slice(0, POSTS_SHOWN) ?? [];
  const blogUrl = useRemoteConfig('appConf')?.blogUrl || BLOG_URL;
  /** Empty while no page is open. */
  const [openUrl, setOpenUrl] = useState('');

  function openPost({ title = '', blogUrl: url = '' }: BlogEntry) {
    if (url && url === openUrl) return; // the second press of a double tap
    setOpenUrl(url);
    AnalyticsService.logEvent({
      eventName: ANALYTICS_EVENTS.Home_Blog.eventName,
      eventData: { title, url },
    });
  }

  return { posts, blogUrl, openUrl, setOpenUrl, openPost };
}
