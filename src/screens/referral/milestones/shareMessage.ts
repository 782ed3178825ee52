/** The text that goes with a badge's picture. The asterisks are bold type in WhatsApp. */
export const shareMessage = (badge: string, link = ''): string =>
  `🎉 *I just unlocked the ${badge} badge on Parvel Money!* 🚀

Join me on my investment journey and start achieving milestones too! 📈💰

Download the app now and get started:
${link}

#InvestSmart #FinancialGrowth #AchievementUnlocked`;
