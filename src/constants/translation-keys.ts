import { lookup } from './table';

/**
 * Names of every text the app shows, by namespace: `TRANSLATION_KEYS.errors.networkError` is
 * "errors.networkError". They match the translation files letter for letter, old misspellings included.
 */
export const TRANSLATION_KEYS = keyTree({
  registration: `
    hangOn backToSignUp errorHeader headerStepOne headerStepTwo subheaderStepOne subheaderStepTwo
    buttonStepOne buttonStepTwo marketingSubscriptionCheckbox marketingSubscriptionsMessage rewardTitle
    downloadTnc completeSignUp uspSectionPayments uspSectionSecurity uspSectionSupport configFetchFailed
    privacyAndTerms uspSectionGames sideDescription
    outcomeUnknown`,
  session: 'activeSessionMessage hour minutes seconds duration',
  rgLabel: `
    gameplayAmount amount period type annualPeriod lifetimePeriod depositType lossType dailyPeriod
    monthlyPeriod weeklyPeriod wagerType timetLeft deposit loss wager amountLeft gameplayAmountLeft`,
  generic: `
    open playing startsIn bonuses balance cookiePolicy accept termsAndConditions loadMore readMore
    myProfile transactions identityVerification accountClosure bonus rewardsTitle rewardsDescription
    confirmChange pickDuration chooseReason choosePeriod subscriptionUpdated passwordUpdated
    passwordConfirmation enterPassword actionConfirmation timeLeft enterReason closeAccount
    welcomeToOurCasino welcomeToOurLiveCasino successful active history games account noRecordsFound
    openFreeAccount play playRealMoney demo appUpdateOccurred depositWithBonusBtn depositWithoutBonusBtn
    welcomeBonus remaining signedUp playForReal getBonusAndPlayForReal loginIfYouHaveAnAccount
    playForFun bets payments and responsibleGaming yourBalance setLimitsInfo areYouPep linksSeparator
    tryAgain goToLobby noThanks welcomeName helloName loggedIn thankYou instantBonusBuy
    confirmYourDetails newRegulation gameStageBait verificationCodeSent pendingReview
    termsAndConditionsProfile myBalance newUpdateAvailable industryStepTitle ontarioMigrationInfo
    occupationStepTitle kycPendingReviewDescription ontarioPepAndSanctionInfo pepAreYouSureMessage
    kycPendingReviewCashierBlocked joinDraw newVersion depositNowBtn newVersionAvailable claimSuccess
    claimFailed uploadFile takePicture uploadPicture newMessage joinNow updateAvailable done or playNow
    cookieUsage notRecievedEmail sessions completed lifetime`,
  blockedCountry: 'title description',
  errors: `
    gameplayLimitMaxDays required unexpected problemLoadingGame problemLoadingCashier unableToFindGame
    problemLoadingPage pageNotAvailableHeaders pageNotAvailableTitle pageNotAvailableCaption
    pageErrorHeaders pageErrorTitle pageErrorCaption serverError404Headers serverError404Title
    serverError404Caption serverError500Headers serverError500Title serverError500Caption
    credentialsMismatch passwordMinlength passwordRequireNumber passwordRequireSymbol
    passwordContainUpperCase passwordRequired emailInvalid emailExists emailRequired phoneNumberRequired
    phoneNumberExists countryCodeRequired registrationCompletedWithErrors loadGames wrongPassword
    passwordMatch somethingWentWrong weeklyGreaterThanDaily accountLockedDueToRG accountLockedDueToCSE
    dobRequired countryRequired cityRequired addressRequired invalidDate dob18Required genderRequired
    genderInvalid accountNotFoundDueToClosure zipCodeRequired unableToComplete unableToCompleteZero
    invalidBonusId inactiveBonusId invalidOfferAmount passwordResetToken
    fetchingTransactionsHistoryFailed pageNotFound missingGameUrl genericGameLoadError depositMaxLimit
    numberRequired pendingWeeklyLimit pendingDailyLimit pendingMonthlyLimit minCharsRequired
    cityShouldContainLetters phoneNumberInvalid noPromotionsTitle noPromotions notFound alpha2Required
    pageNotFoundTitle pageNotFoundMessage gameNotFoundTitle gameNotFoundMessage
    somethingWentWrongMessage backToHome backToGames reloadPage somethingWentWrongTitle kycFailed
    invalidParameters loginFailedTitle loginFailedMessage pnpPlayerExists pnpAmountOutOfRange
    pnpDepositNotAllowed pnpDepositLimitExceed pnpIncorrectTransactionAmount pnpNotExistingUser
    pnpCoolOff pnpClosed cancelWithdrawal pnpRgLimitsExceed profileVerificationNotInitiated
    profileVerificationInvalidCode profileVerificationSessionExpired profileVerificationMaxLimitReached
    duplicateEmail duplicateUsername invalidZipCode insufficientFunds minimumLimit
    fileUploadSessionExpired ileTooLarge fileUploadProfileIncomplete fileUploadCorrupted
    fileUploadExternalEcr tooManyFiles fileUploadInvalidRequest fileUploadInvalidPartnerId
    fileUploadInvalidRefreshToken fileUploadInvalidPartner fileUploadInvalidExternalEcrId fileApiFailed
    fileInvalidType typeOfDocument alreadyUsedPassword otpMfaNotEnabled otpMfaInvalid
    loginFailedMessageWithTimer mfaEnableFailedTitle mfaInvalidPhoneNumber pendingLimits lossMaxLimit
    wagerMaxLimit verificationCodeLength xpointAppNotRunning authFailedOutsideLegislation closedForAml
    vpnUsageTitle gameplayLocationBlockTitle gameplayLocationBlockMessage vpnUsageMessage
    isDocumentTypeSelected maxCharsExceededGeneric rafflesClaimFailed optInOutcomeUnknown claimOutcomeUnknown cancelOutcomeUnknown betweenLimit mfaFailedMessage
    fileUploadLimit provinceRequired dashboardNotFoundTitle passwordContainWhitespace
    dashboardNotFoundMessage errorOccurredTryAgain gameplayBlocked registrationCompletedWithErrorsLogin
    authenticationError fileDuplicate confirmFitToPlay unexpectedError
    gamePlayLocationServicesBlockTitle enableLocationServices reloadApp limitsRangeErrorGeneric
    registrationDisabledTitle noPromotionsSecondaryBtn registrationDisabled duplicateScreenName
    networkError internalUser netLimitsExceeded minCharsRequiredGeneric passwordInvalid inputInvalid
    monthlyGreaterThanWeekly claimCashback monthlyGreaterThanDaily unableToCompletePending
    linkedUserInTheSamePartner gameplayBlockMessage gameplayBlockTitle inputRequired
    phoneNumberMinLength zipCodeMinLength phoneMaxLength phoneMinLength missingInfo firstNameInvalid
    lastNameMinCharsRequired profileVerificationFailed invalidDateFormat invalidPayload zipCodeInvalid
    phoneNumberMaxLength lastNameInvalid firstNameRequired lastNameRequired firstNameMaxCharsExceeded
    futureDate industryRequired passwordResetExceededMaximumAttempts
    passwordResetExpiredTokenOrAlreadyUsedPassword lastNameMaxCharsExceeded dobMaxExceeded
    firstNameMinCharsRequired gameplayLimitZero passwordResetInvalidOrExpiredToken
    passwordResetPasswordDoNotMatch passwordResetUnauthorizedClient passwordResetFaceScanRequired
    passwordResetPasswordMatchedWithOld passwordResetRequestNotAllowedForPartner
    passwordResetTimeExpired passwordResetTokenAlreadyUsed passwordResetTokenNotFound fileTooLarge
    shouldContainOnlyLetters loadMoreDataFailed passwordContainLowerCase optInCashback
    invalidEmailFormat gameplayLimitMaxWeeks gameplayLimitMaxHours amountIsOutOfRange currencyRequired
    invalidNationalId invalidStateName otpSessionExpired unauthorized xpointAppNotInstalled
    xpointCheckSomethingWentWrong xpointCloseToBorder xpointIpAnonymizer xpointLatestSoftwareRequried
    xpointNoEnoughData xpointOutOfState xpointPotentialFraud xpointRemoteDesktopDetected
    xpointTamperingDevice xpointTimeShiftDetected occupationRequired`,
  verification: `
    initMessage promptModalContent promptModalTitle payslipOption taxDeclarationOption
    bankStatementOption reviewedMessage backToVerification verified sourceOfIncome pending showExample
    submit new expired emailNotification identity failed address pleaseSubmit submitt browseFiles submitNeeded
    statusRequested statusRejected statusPending statusVerified requested reviewedMessageConfirmation
    messageFailed isDocumentTypeSelected modalHelp areYouSureModalTitle companySale typeOfDocument
    payment loan dividentPayment fixedDepositSavings messageRequested paymentOtherDocumentsDescription
    uploadDocumentAgain gift proofOfPaymentTitle inheritance proofOfOwnershipTitle
    paymentOtherDocumentsTitle messageFailedDescription paymentMessage sourceOfIncomeMessage
    salesOfSharesOrOtherInvestments saleOfProperty savingsFromSalary companyProfits
    inufficientQualityOfThePicture missingDetails cornersNotVisible creditCardHolder creditCardNotSigned
    documentTooOld accountNumber incorrectDocumentType incompleteDetails documentExpired
    creditCardNumber scannedDocument accountOwnership headline uploadingFiles fileTypeAndSizeLimit
    addressMessage creditCardDescription fileTypeAndSize proofOfOwnershipDescription
    proofOfPaymentDescription provideDocuments uploadError creditCardTitle`,
  raffles: [
    `
      gameBoostersTitle deposits nextTicket description ctaTitle noGameBoosters tickets progress title
      deposit_wager wagers RaffleButtonTitle dayLeft hourLeft hoursLeft daysLeft minuteLeft minutesLeft
      yearLeft monthsLeft monthLeft yearsLeft`,
    {
      template: 'point deposit_wager',
      booster: ['template activeTimeLabel', { modal: 'header' }],
    },
  ],
  languages: 'de ca no nz fi in jp en za currentSelectedLanguage fr_ca th cl ee change',
  navigation: `
    logout more promotions deposit search info chat settings myaccount help rewards cashier news getMore
    loyalty faqs casinoGuide slots casino login livecasino jackpot games roulette blackjack aboutUs
    contactUs termAndConditions privacyPolicy bonus goToPromotions withdrawal viewBonus bonusPolicy
    signup crashgames verificationNeeded wallet visit instantBonus cookiePolicy vipclub
    verificationPending preferences home userDashboard hallOfFame beginnerguide`,
  labels: `
    loading name firstName lastName username address streetAddress phone city country countryRegion email
    emailAddress gender dob state directEmail sms password currentPassword newPassword confirmPassword
    signup languages useful general showLess hide show personalDetails changePassword marketing
    depositLimit timeOut selfExclusion realityCheck amount day phoneNumber showAll countryCode hour
    hours minute minutes second seconds year years permanently daily weekly monthly expires notExpires
    close confirm save saveNewPassword submit logout male female cancel resend resendResetLink chat
    forefit games popularSearch clear welcome back messages marketingPromotions seeAll seeLess showMore
    seeAvailableBonuses depositOrWithdrawMoney seeAllGames month days left months availableIn
    removeLimits viaEmail viaSMS startPlaying cashGuarantee continue verifyEmail chatWithUs quit
    language chooseLanguage changeLanguage saveNewLanguage change postalCode clearAll verificationSubmit
    setYourLimits secretKey connect secretKeyCopied verifyAndLogin resendCode amountBeforeLimitReached
    setNewLimit currentLimit noLimit set buyMoreBonusRounds goBack updateNow claimNow verifyAccount
    cashBalance verificationCode bonusRounds add remove companyName businessAddress businessPhoneNumber
    skip optional yes no luckyDraw abbrHours addMoney province bonusProgress abbrSeconds setLossLimits
    anyGame continueToChat allGameStudios update allFeatures nextTime players you changeEmail
    updateAndVerify changePhoneNumber userNotificationsLabel expiresIn qualifingGames timeout abbrDays
    abbrMinutes abbrMonths abbrYears seeAllPendingWd removeLimit changeLimit lossLimit wagerLimit
    removeAllLimits DepositLimit zipCode otherCountries search selectCountry selectState verify
    verifyPhone noOptionsFound me gameplayLimit abbrWeeks annual birthdate gameplayLimitPlaceholder
    chooseLanguageApp industry occupation unableToComplete verificationButtonMessage
    verificationInfoHeading verificationInfoMessage`,
  login: 'forgotPassword notRegistered modalHeader backToLogin ontarioFitToPlay agreeToTnc',
  footer: 'certificates trademark paymentProviders gameProviders disclaimer connect',
  search: 'startTyping noResultTitle searching gamesNumber noAvailableGames noResult',
  games: `
    all lastPlayed noGamesInSection splashTechTypeQUIZ splashTechTypeSLOT splashTechTypeCASHBACK_PROMO
    splashTechTypeWHEEL`,
  lobby: 'searchPlaceHolder',
  responsibleGaming: `
    activateDepositLimit waitingActivation setLimit setTimeout setExclusion chooseinterval depositLimit
    timeOut realityCheck postRegLimitsHeadline setLimits selfExclusion warningMessage
    warningMessageWithLink`,
  accountClosure: `
    visitSelfExclusionDescription selfExclusionPage goodbyeMessage readInstructionsForClose
    settleBetsCondition balanceWithdrawnCondtion activeBonusesCondition personalDataCondition
    reasonForClosing balanceValidationError bonusesValidationerror`,
  faq: `
    guidesTitle searchTitle title header popularTitle searchPlaceHolder searchPopularTopics
    searchResults searchEmptyTitle searchEmptyText1 searchEmptyText2 showMoreButton contactUsButton
    chatButton emailButton moreHelp emailUs chatInfo contactEmailUs chatWithUs searchEmptyText2Mobile`,
  calendar: `
    invalidDateMessage invalidLabel maxDateMessage minDateMessage cancelLabel clearLabel okLabel
    todayLabel yesterdayLabel bonusDateFilterTitle from to selectDate`,
  bonus: `
    date name status noActiveBonuses noHistoryBonuses statusCompleted statusDropped statusAvailable
    statusExpired currentAmount wagered wageringLeft wageredPrice initialWagering expires expiryDate
    forfeitBonusQuestion forfeitBonus forefitBonus moneyWager cashToBeReleased noRewardsContentType
    noRewardsBtn noRewardsLink noRewardsTitle noRewardsPrimaryBtn noRewardsPrimaryLink
    noRewardsSecondaryBtn noRewardsSecondaryLink onlyTodayLabel availableBonusTitle imgAlt getBonus
    activeBonusDescription amount bonusMoneyDescription cashReloadDescription noBonusesDescription
    getBonusAndPlay noBonusThanks bonusProgressLabel chooseBonus bonusReleaseRestrictedProgressLabel
    bonusMoney wageredInfoMessage noRewardsText statusCompletedLost statusCompletedSuccessfully
    statusCompletedThreshold statusInactive claimBonusDuration`,
  recoverPassword: `
    emailStepSuccessHeader emailStepHeader recoverStepHeader resetPassword sendResetEmailBtn
    emailStepSuccessDescription emailStepDescription`,
  transaction: `
    netPosition totalDeposit totalNet dateTime type win game status amount winning bet id transactionId
    transactionsBetween deposit withdrawal reversed success noPayments noPaymentsDescription noBets
    noBetsDescription balance noSessions endBalance wageredAmount amountWon startBalance date
    noSessionsDescription pendingTitle pendingMessage method totalPendingDeposits`,
  accountTransactionType: `
    REAL_CASH_DEPOSIT REAL_CASH_WITHDRAW REAL_CASH_CASHOUT_REVERSAL REAL_CASH_ADDITION_BY_CS
    REAL_CASH_REMOVAL_BY_CS CREDIT_CASINOBONUS_INSTANT_BONUS DEBIT_CASINOBONUS_INSTANT_BONUS`,
  accountTransactionStatus: 'SUCCESS',
  balance: 'cashToRelease viewBonus lowBalance',
  units: `
    day_one day_other day_zero month_one month_other month_zero year_one year_other year_zero second_one
    second_other second_zero minute_one minute_other minute_zero hour_one hour_other hour_zero week_zero
    week_other week_one`,
  snackbar: 'success error',
  postRegister: 'modalHeader bannerOfferMessage depositWithBonusBtn depositWithoutBonusBtn',
  wallet: `
    closeToReachMessageFirstPart closeToReachMessageSecondPart availableBonusTitle noRewards
    bonusEndLabel balanceHeader modalHeader`,
  account: `
    personalInfoMenu personalInfoMenuDescription transactionsMenu transactionsMenuDescription
    settingsMenuDescription identityVerification settingsMenu wagerLimitMenu settingsAppAuthMenu
    settingsOtpAuthMenu limitsMenuDescription limitsMenu lossLimitMenu depositLimitMenu rgPageLinkLabel
    rgContactPhoneNumberHeadline rgContactPhoneNumber rgContactPhoneNumberLabel rgContactMessage
    timeoutMenu selfExclusionMenu settingMenuDescription bonusesMenuDescription bonusesMenu
    identityVerificationDescription gamblingPause gamblingSettings`,
  OstrixCashier: [
    `
      standard buttonDeposit capitec compliantMessage fnb nedbank investec bidvest tyme windhoek
      afribank oldmutual fieldPhUsername fieldPhPassword errorInvalidPassword errorInvalidVoucherNumber
      buttonCancel buttonChange buttonContinue buttonContinueWithdraw buttonContinueNoFee
      displayAllPendingWithdrawals hideAllPendingWithdrawals pendingWithdrawalsTitle buttonContinueAdd
      withdrawableIsZero withdrawableBelowTheLimit brandName accountSelectorLastUsedOnes buttonClose
      errorFetchConfigMessage errorInvalidAccountNumber errorInvalidCCNumber errorInvalidCardHolder
      errorInvalidCryptoCurrency errorInvalidEmail errorLinkTryAgain accountSelectorAddNew buttonWait
      changeBonusButton errorInvalidDate errorInvalidCVVNumber receiptTransaction receiptWithdrawal
      tooltipCVV errorUnexpectedErrorMessage compliantTitle errorPaymentMethodsMessage
      errorInvalidBankName errorInvalidPhoneNumber errorInvalidWalletId errorInvalidCustomerNumber
      errorInvalidBeneficiaryName fieldPhCardNumber errorInvalidBankBranchCode withdrawalBalanceMessage
      fieldPhCardNumberCvc fieldPhCardNumberExpire fieldPhCardNumberHolderName fieldPhEmail
      fieldPhSelectCryptoCurrency validationMaxErrorMessage receiptSuccessfulDepositTitle
      receiptSuccessfulWithdrawalTitle fieldPhBankBranchCode receiptSuccessfulDepositMsg
      fieldPhCryptoCurrencyWalledId fieldPhCustomerNumber fieldPhPhoneNumber fieldPhBeneficiaryName
      fieldPhBankName receiptFailedTransactionTitle receiptFailedUnexpectedErrorMsg
      receiptTransactionNotFoundMsg receiptTransactionNotFoundTitle receiptTxUnderReviewMsg
      receiptTxUnderReviewTitle receiptFailedUnexpectedErrorTitle receiptButtonTryAgain contactEmailUs
      receiptButtonAnotherDeposit receiptButtonDone receiptDetails_balance
      receiptDetails_depositTxAmount receiptDetails_merchantTxId receiptDetails_withdrawalAmount
      receiptDetails_withdrawalTxAmount receiptDetails_feeAmount loaderDefaultMessage
      notAutomaticallyRedirected pleaseWaitMessage waitingProcedureInOtherWindow confirmationModalTitle
      groupMethodsNameOther continueButtonBody tryHereInstead manualWindowOpenMessage or tabDepositTitle
      tryAnotherPaymentMethod confirmationModalMessage fieldPhAccountNumber errorInvalidSwiftCode
      errorInvalidWalletPassword fieldPhBankBranchAddress fieldPhWalletPassword
      errorInvalidBankBranchAddress fieldPhVoucherNumber errorUhOh fieldPhDestinationAccount
      contactChatWithUs groupMethodsNameOtherDeposits depositBalanceMessage receiptButtonCloseCashier
      groupMethodsNameOtherWithdrawals fieldPhCryptoCurrencyWalledEmail receiptFailedTransactionMsg
      errorInvalidMiFinityDestinationAccount errorInvalidWalletEmail fieldPhFinancialInstitutionNumber
      errorInvalidBranchName errorInvalidLocalBeneficiaryName fieldPhAccountName fieldPhTransitNumber
      fieldPhBranchName errorInvalidAccountName errorInvalidBankBranchName fieldPhBankBranchName
      validationMinErrorMessage fieldPhDestinationTag receiptButtonCancelWithdrawal
      receiptWithdrawalInfoMessageError receiptWithdrawalInfoMessageSuccess
      errorInvalidFinancialInstitutionNumber errorInvalidTransitNumber whatIsTheNameOfYourHometown
      whatIsYourFavoriteColor whatIsYourFavoriteAnimal whatIsTheNameOfYourFirstRoommate
      whatWasTheNameOfYourFirstPet etherium litecoin absa bitcoinCash whatIsTheNameOfYourEldestCousin
      fieldPhBankSwiftCode errorInvalidCommunityBankBranchCode errorInvalidBankCode
      fieldPhCommunityBankBranchCode fieldPhBankCode fieldPhLocalBeneficiaryName fieldPhAccountType
      tether cryptocurrencyxrpSecondaryInfo netellerSecondaryInfo jetonSecondaryInfo skrillSecondaryInfo
      tabWithdrawalTitle webredirectrubinpaySecondaryInfo bonusEligibilityInfo buttonContinueWithFee
      bitcoin solana ripple dogecoin tron usdcoin fieldPhNationalId iframeTitleAddMoney errorInvalidBIN
      activeBonusesDialog_buttonCancel activeBonusesDialog_buttonConfirm activeBonusesHeader_title
      activeBonusesList_freeSpins activeBonusesList_expiryDate activeBonusesList_currentBonusMoney
      activeBonusesList_wageringLeft activeBonusesList_totalBonusMoney activeBonusesHeader_subtitle
      activeBonusWarningSeeAllBonuses activeBonusWarningMessage USDCoinPOLYGON USDCoinERC20 TetherTRC20
      TetherERC20 remainingOversteppingLimit maxDepositAmount reachedLimit astropaycardSecondaryInfo
      oversteppingLimit accountSelectorAddNewMethod muchbetterSecondaryInfo receiptDeposit
      receiptDetails_txId receiptDetails_bonusMoney receiptDetails_depositAmount
      receiptDetails_paymentMethod bonusMoneyText receiptFinalisingTransactionTitle
      receiptSuccessfulWithdrawalMsg receiptHeaderTitleDeposit receiptHeaderTitleWithdrawal
      receiptButtonBackToTheList modalDeleteAccountMsg buttonRemoveAccount confirmationModalHeader
      contactChatWithUsSecondLine ecopayzSecondaryInfo_Deposit ecopayzSecondaryInfo_deposit
      ecopayzSecondaryInfo_withdrawal ecopayzSecondaryInfo`,
    { deposit: { pspcode: '2' } },
  ],
  brite: `
    completeRegistrationWithDepositInfo modalDepositTitle buttomDepositAndPlay buttonContinuePlaying
    loginModalTitle minimumWithdrawalAmountError postRegistrationDescription postRegisterBonusWaiting
    finishSignUp completeRegistrationDescription marketingHeading marketingDescription
    depositSuccessBonusClaimed postRegistrationActivateBonusDescription requiredExistingPassword
    playerEmailAlreadySignedUp confirmExistingAccount modalLoginPlain maximumWithdrawalAmountError
    registrationSecondsCount maximumDepositAmountError accountNotExist accountNotExistTitle
    depositFailedLogin minimumDepositAmountError depositInfoDescription depositReceiptSuccessMessage
    disclaimer postRegisterCardDescription postRegisterCardTitle postRegisterDescription
    postRegisterHeaderTitle stepOneLabel stepTwoLabel stepThreeLabel endDateInfoMsg startDateInfoMsg
    depositInfoBalance cashierInfoMsg loginInfoMsg endDateInUTCInfoMsg registrationInfoMsg
    startDateInUTCInfoMsg`,
  cashback: `
    claimSuccess claimCashback claimSuccessful cashbackInfoMessage activateCashback cashbackStatusInfo`,
  user: `
    pepTooltipMessage updateFailed checkDetailsMessage confirmDetails detailsUpdated
    updateFailedDescription`,
  cashier: `
    withdrawal depositWithBonus pendingWithdrawals withdraw receiptDeposited makeANewDeposit
    availableBonusTitle transactionSuccessful transactionFailedFallbackMsg depositWithoutBonus deposit
    availableWithdrawal withdrawalWillLoseBonuses withdrawalMsgAmountLeftToPlay receiptBonusGiven
    withdrawalAmount depositLimitMessage receiptTotalBalance currentBalance withdrawalsIsBeingReviewed
    withdrawalWithFee depositSuccessful depositFailed withdrawalFailedFallbackMsg withdrawalSuccessful
    withdrawalFailed depositFailedFallbackMsg customerFavourite recomended receiptButtonBackToTheList
    received`,
  profileVerification: `
    codeToBeRecieved resendNewCodeCompleted moreHelp areYouSureModalTitle verificationSuccess
    codeIsValidFor resendNewCode resendNewCodeSecondsTimer emailVerificationSent modalText
    smsCodeToBeRecieved cancelBtn changeBtn savePhoneNumber verifyWithEmail saveEmail codeNotReceived
    accountVerificationChooseMethod verifyWithSms smsVerificationSent addCodeEmail changeText
    accountVerificationIntro emailTitle phoneNumberTitle codeSentMsg codeToBeRecievedEmail
    codeToBeRecievedSMS addCodeSms addCodeSMS`,
  allTimeHighs: 'betSize maxBet winAmount maxMultiplier winMultiplier title winMultiplierAmount',
  paymentMethod: `
    NETELLER PAYPAL_HOSTED REFUND_HOSTED BANK_HOSTED AMERICANEXP_HOSTED APCO_HOSTED
    ASTROPAYDIRECT_HOSTED BANKDIRECT_HOSTED BANKDOMESTIC_HOSTED BANKIBAN_HOSTED BANKLOCAL_HOSTED
    BESTPAYBANKTRANSFER_HOSTED BESTPAY_HOSTED BRITEPLAY_HOSTED CAPTURE_HOSTED CASHLIB_HOSTED
    COINGATE_HOSTED COINIFY_HOSTED COMMUNITYBANK_HOSTED CREDITCARD_HOSTED CRYPTOCURRENCY_HOSTED
    CUBITS_HOSTED CUP_HOSTED DIMOCO_HOSTED EASYEFT_HOSTED ECOPAYZ_HOSTED ENTERCASH_HOSTED EPS_HOSTED
    FACILEROBANK_HOSTED FLEXEPIN_HOSTED FUNANGA_HOSTED GIROPAY_HOSTED HEXOPAY_HOSTED ICARD_HOSTED
    IDEAL_HOSTED INOVAPAYWALLET_HOSTED INTERAC_DIRECT_HOSTED INTERAC_HOSTED IWALLET_HOSTED JCB_HOSTED
    JETON_HOSTED KLUWP_HOSTED MAESTRO_HOSTED MASTERCARD_HOSTED MC_PAYMENT_HOSTED MIFINITYEWALLET_HOSTED
    MUCHBETTER_HOSTED NEOSURFVOUCHER_HOSTED ONLINE_BANKING_HOSTED PARAMOUNT_HOSTED PAYKASA_HOSTED
    PAYMENTIQ_HOSTED PAYMENTSBANK_HOSTED PAYMENTSWALLET_HOSTED PAYMENTSWEBREDIRECT_HOSTED
    PAY_SAFE_CARD_HOSTED PRADEXX_HOSTED PREMIERPAYDIRECT_HOSTED PREMIERPAYWALLET_HOSTED QIWI_HOSTED
    QUICKPAY_HOSTED REVERSAL_HOSTED RUPEEPAYMENTSCASH_HOSTED SKRILL_HOSTED SOFORT_HOSTED STICPAY_HOSTED
    VEGA_HOSTED VENUSPOINT_HOSTED VISA_HOSTED VOID_HOSTED WEBREDIRECT_HOSTED WEB_MONEY_HOSTED
    NETELLER_HOSTED EZEEBILLBANK_HOSTED ASTROPAYBANK_HOSTED ASTROPAYCARD_HOSTED`,
  appReview: 'title message rateNow rateLater noThanks',
  chat: 'contactSupportMaintenance intercomMaintenance emailMaintenance',
  communicationOptIn: 'modalTitle title description viaEmail viaSms acceptAll confirm',
  hallOfFame: 'cardPlaceholder notificationMessage personalNotificationMessage',
  limitAmountSelect: 'introduction gameplayIntroduction limitZeroDepositNotice',
  limitChangeAmount: 'introduction introductionGameplay',
  limits: `
    amountLeft checkYourLimits gameplayLimitReachedTitle gameplayLimitReachedMessage pendingRequest
    zeroDepositLimitModalTitle zeroDepositLimitModalBody limitBecomeActive limitBecomeActiveInFive
    limitBecomeActiveFallback limitBeRemoved limitBeRemovedInFive limitBeRemovedFallback
    depositLimitsInfoBox lossLimitsInfoBox pendingLimit`,
  location: 'checkingGeoLocksVerifyStatus webLocationServiceIntro',
  maintenance: 'title description',
  mobile: `
    noGeolocationDataAvailable noGeolocationDataAvailableDescriprion accessToCameraIsRequired
    cameraRequestError goToSettings grantPermission noNewVersion permissionsRequired
    unableToOpenSettings updateBeingInstalled updateDownloading updateManually updatingError
    youAreOffline`,
  multiFactorAuth: `
    approveSignInRequest otpAuthTitle heading description appAuthTitle appAuthLabel otpAuthLabel
    appAuthPageHeading appAuthPageStepOne appAuthPageStepTwo appAuthPageStepThree otpAuthPageHeading
    otpVerifyCodeHeadline otpVerifyCodeResendLabel appVerifyCodeHeadline`,
  regLoginErrors: `
    credentialsMismatch forgotPassword errorOccurredTryAgain kycFailed linkedUserInTheSamePartner
    lockedAccount somethingWentWrong unexpected`,
  rgConfirmationStep:
    'introductionTimeout introductionSelfexclusion introduction zeroDepositLimitConfirmation',
  settings: `
    passwordTitle communicationTitle authenticationTitle passwordLabel communicationLabel
    communicationDescription`,
  slideInPanel: 'athPlaceholderTitle athPlaceholderDescription',
  thrillTech: `
    headerText recentWinners jackpot congratulations jackpotWin winnings chance chances selectStake
    chooseOptInAmount optIn optOut optedIn changeAmount jackpotUnavailableOptedIn
    jackpotUnavailableOptedOut optedInMessage optedInSubline optedInSuccess optOutSuccess optOutSubline
    communityWinner bonusMoneyNotification bonusMoneyNotificationSubline podTotalLabel mega major minor
    mini`,
  tournaments: `
    label join register spotReserved joinSuccess joinLiveSuccess leaderboard prize rules rank points
    minBet prizePool duration depositAndPlay noParticipants`,
  transactions: 'activeSession',
  userNotifications: `
    kycTitle kycDescription kycBtnLabel commsTitle commsDescription commsBtnLabel gamblingLimits
    removeAllLimitsSuccess removeAllLimitsFailure`,
  activeLimitsStep: 'title',
  info: 'supportEmail',
  label: 'countryUnavailable',
  limitPeriodSelect: 'introduction',
  limitTypeSelect: 'introduction',
  pausePeriodSelect: 'introduction',
  pauseTypeSelect: 'introduction',
  rgInfoStep: 'introduction settingsContent pauseIntroduction pauseContent',
  searchCategory: 'allGames liveGames',
  brand: 'zevlora zevloraUrl zevloraLowercaseUrl',
});

export type TranslationKey = Leaf<typeof TRANSLATION_KEYS>;

/** The key of a name that is only known at run time; a name the namespace lacks gives nothing. */
export function findTranslationKey(
  namespace: keyof typeof TRANSLATION_KEYS,
  name: string,
): TranslationKey | undefined {
  const keys: { readonly [name: string]: TranslationKey | object } = TRANSLATION_KEYS[namespace];
  const key = lookup(keys, name);
  return typeof key === 'string' ? key : undefined;
}

/** Key names parted by white space, or a record of deeper names, or both. */
type Names = string | NameTree | readonly [string, NameTree];
interface NameTree {
  readonly [name: string]: Names;
}

type KeyTree<Tree, Path extends string = ''> = {
  readonly [Name in keyof Tree & string]: Keys<Tree[Name], `${Path}${Name}.`>;
};

type Keys<Spec, Path extends string> = Spec extends string
  ? { readonly [Name in Words<Spec>]: `${Path}${Name}` }
  : Spec extends readonly [infer Own extends string, infer Deeper]
    ? Keys<Own, Path> & KeyTree<Deeper, Path>
    : KeyTree<Spec, Path>;

type Words<Text extends string, Found = never> = Text extends `${infer Line}\n${infer Rest}`
  ? Words<Rest, Found | LineWords<Line>>
  : Exclude<Found | LineWords<Text>, ''>;

type LineWords<Line extends string, Found = never> = Line extends `${infer Word} ${infer Rest}`
  ? LineWords<Rest, Found | Word>
  : Found | Line;

type Leaf<Tree> = Tree extends string ? Tree : { [Name in keyof Tree]: Leaf<Tree[Name]> }[keyof Tree];

function keyTree<const Tree extends NameTree>(names: Tree): KeyTree<Tree> {
  return keysOf(names, '') as KeyTree<Tree>;
}

function keysOf(names: Names, path: string): object {
  if (typeof names === 'string') {
    const words = names.split(/\s+/).filter(Boolean);
    return Object.fromEntries(words.map((word) => [word, path + word]));
  }
  if (isMixed(names)) {
    return { ...keysOf(names[0], path), ...keysOf(names[1], path) };
  }
  return Object.fromEntries(
    Object.entries(names).map(([name, deeper]) => [name, keysOf(deeper, `${path}${name}.`)]),
  );
}

function isMixed(names: NameTree | readonly [string, NameTree]): names is readonly [string, NameTree] {
  return Array.isArray(names);
}
