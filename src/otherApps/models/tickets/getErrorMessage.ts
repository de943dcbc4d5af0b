const messages: Record<string, string> = {
  'error.gameTicketEntry.dailyLimitReached':
    'You have used the maximum number of ticket validation per day. Try again tomorrow.',
  'error.gameTicketEntry.lockoutEntryAttempt':
    'Ticket validation is temporarily disabled. Please try again after some time.',
  'error.gameTicketEntry.duplicateOther': 'Your ticket has already been entered or is not valid.',
  'error.gameTicketEntry.invalid': 'Your ticket has already been entered or is not valid.',
  'error.gameTicketEntry.duplicateSelf': 'You have already made this entry.',
  'error.gameTicketEntry.gameEnded': 'Entries for this game are no longer accepted.',
  'error.gameTicketEntry.gameNotStarted': "This game hasn't started yet.",
  'error.gameTicketEntry.jackpot': 'Ticket has already been entered.',
}

/** Returns the message for a player whose ticket was refused. */
export const getErrorMessage = ({ message }: { message?: string }): string =>
  messages[message ?? ''] ?? 'There was a problem processing this entry. Please try again.'
