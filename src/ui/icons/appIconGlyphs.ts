// Made by "npm run icons".
import type { GlyphTable } from './createGlyph'

/**
 * The names that Icon accepts. Each one matches the properties.name of an entry in the table
 * below, not its tags, which often lack the prefix: the entry tagged 'chevron-left' is called
 * 'icon-chevron-left'. Spelling counts as it stands, including the underscore in 'arrows_sync' and
 * the form 'icon-hamburguer-double'. 'location' and 'icon-location' are two separate glyphs with
 * different outlines and codes, whereas 'icon-check' and 'icon-check-selected' have the same
 * outline under two codes. WeatherIcon relies on 'icon-no-weather' for its fallback, so that name
 * has to remain.
 */
export type AppIconName =
  | 'location'
  | 'icon-instagram'
  | 'icon-facebook'
  | 'no-impact'
  | 'poor'
  | 'severe'
  | 'account'
  | 'connect'
  | 'dollar-coin'
  | 'manage-sportbooks'
  | 'report'
  | 'home'
  | 'arrows_sync'
  | 'icon-chevron-left'
  | 'icon-chevron-right'
  | 'icon-chevron-down'
  | 'icon-chevron-up'
  | 'icon-close'
  | 'icon-check-selected'
  | 'icon-check'
  | 'icon-star-fill'
  | 'icon-star-empty'
  | 'icon-search'
  | 'icon-calendar'
  | 'icon-login'
  | 'icon-megaphone'
  | 'icon-clock'
  | 'icon-twitter'
  | 'icon-modern-tv'
  | 'icon-location'
  | 'icon-edit'
  | 'icon-trash'
  | 'icon-hamburguer-double'
  | 'icon-arrow-home'
  | 'icon-no-weather'
  | 'coach-question-mark'
  | 'format'
  | 'contactus'
  | 'logout'
  | 'betcard'
  | 'risk'

/**
 * An IcoMoon selection. In each entry properties.name is the lookup name and properties.code the
 * character's code point in decimal: 59661 is U+E90D, in Unicode's private use area. Codes must
 * stay unique and agree with the font. The id and iconIdx count from 0 and order from 1, so the
 * last entry has 40, 40 and 41. Outlines are drawn to a height of 1024; 'report' alone states a
 * width, 1143, making it about 1.12 times as wide as high. The attrs lists hold one item per path,
 * hence two for 'dollar-coin'.
 */
export const appIconGlyphs: GlyphTable<AppIconName> = {
  IcoMoonType: 'selection',
  icons: [
    {
      icon: {
        paths: [
          'M512 230C583 230 640 288 640 358C640 429 583 486 512 486C441 486 384 429 384 358C384 288 441 230 512 230M512 0C607 0 698 38 765 105C833 172 870 263 870 358C870 627 512 1024 512 1024C512 1024 154 627 154 358C154 160 314 0 512 0M512 102C371 102 256 217 256 358C256 410 256 512 512 856C768 512 768 410 768 358C768 291 741 225 693 177C645 129 580 102 512 102z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['location'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 1, id: 0, name: 'location', prevSize: 32, code: 59661 },
      setIdx: 0,
      setId: 0,
      iconIdx: 0,
    },
    {
      icon: {
        paths: [
          'M297 0H727C891 0 1024 133 1024 297V727C1024 806 993 881 937 937C881 993 806 1024 727 1024H297C133 1024 0 891 0 727V297C0 133 133 0 297 0M287 102C185 102 102 185 102 287V737C102 839 185 922 287 922H737C786 922 833 902 868 868C902 833 922 786 922 737V287C922 185 839 102 737 102H287M781 179C798 179 814 186 826 198C838 210 845 226 845 243C845 260 838 276 826 288C814 300 798 307 781 307C764 307 748 300 736 288C724 276 717 260 717 243C717 226 724 210 736 198C748 186 764 179 781 179M512 256C653 256 768 371 768 512C768 653 653 768 512 768C371 768 256 653 256 512C256 371 371 256 512 256M512 358C471 358 432 375 403 403C375 432 358 471 358 512C358 597 427 666 512 666C553 666 592 649 621 621C649 592 666 553 666 512C666 471 649 432 621 403C592 375 553 358 512 358z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['instagram'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 2, id: 1, name: 'icon-instagram', prevSize: 32, code: 59686 },
      setIdx: 0,
      setId: 0,
      iconIdx: 1,
    },
    {
      icon: {
        paths: [
          'M512 2C230 2 0 232 0 515C0 771 187 984 432 1022V664H302V515H432V402C432 273 508 203 626 203C681 203 740 212 740 212V339H675C612 339 592 378 592 419V515H734L711 664H592V1022C841 983 1025 767 1024 515C1024 232 794 2 512 2z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['facebook'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 3, id: 2, name: 'icon-facebook', prevSize: 32, code: 59715 },
      setIdx: 0,
      setId: 0,
      iconIdx: 2,
    },
    {
      icon: {
        paths: [
          'M512 0C230 0 0 230 0 512S230 1024 512 1024S1024 794 1024 512S794 0 512 0M512 922C286 922 102 738 102 512S286 102 512 102S922 286 922 512S738 922 512 922M747 286L410 623L277 491L205 563L410 768L819 358L747 286z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['no-impact'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 4, id: 3, name: 'no-impact', prevSize: 32, code: 59716 },
      setIdx: 0,
      setId: 0,
      iconIdx: 3,
    },
    {
      icon: {
        paths: ['M512 70L0 954H1024M512 256L862 861H162M465 442V628H559V442M465 721V815H559V721'],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['poor'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 5, id: 4, name: 'poor', prevSize: 32, code: 59717 },
      setIdx: 0,
      setId: 0,
      iconIdx: 4,
    },
    {
      icon: {
        paths: ['M569 569H455V228H569M455 683H569V796H455M724 0H300L0 300V724L300 1024H724L1024 724V300L724 0z'],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['severe'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 6, id: 5, name: 'severe', prevSize: 32, code: 59718 },
      setIdx: 0,
      setId: 0,
      iconIdx: 5,
    },
    {
      icon: {
        paths: [
          'M512 0C229 0 0 229 0 512C0 795 229 1024 512 1024C795 1024 1024 795 1024 512C1024 376 970 246 874 150C778 54 648 0 512 0M260 834C282 787 416 742 512 742C608 742 742 787 764 834C695 889 607 922 512 922C417 922 329 889 260 834M838 759C764 670 587 640 512 640C437 640 260 670 186 759C134 691 102 605 102 512C102 286 286 102 512 102C738 102 922 286 922 512C922 605 890 691 838 759M512 205C413 205 333 285 333 384C333 483 413 563 512 563C611 563 691 483 691 384C691 285 611 205 512 205M512 461C470 461 435 426 435 384C435 342 470 307 512 307C532 307 552 315 566 330C581 344 589 364 589 384C589 404 581 424 566 438C552 453 532 461 512 461z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['account'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 7, id: 6, name: 'account', prevSize: 32, code: 59719 },
      setIdx: 0,
      setId: 0,
      iconIdx: 6,
    },
    {
      icon: {
        paths: [
          'M434 590C457 612 457 647 434 669C412 690 377 690 355 669C247 561 247 385 355 277V277L551 81C659 -27 835 -27 943 81C1051 189 1051 365 943 473L860 555C861 510 854 464 838 421L864 395C930 330 930 224 864 160C800 94 694 94 629 160L434 355C369 420 369 525 434 590M590 355C612 334 647 334 669 355C777 463 777 639 669 747V747L473 943C365 1051 189 1051 81 943C-27 835 -27 659 81 551L164 469C163 514 170 560 186 603L160 629C94 694 94 800 160 864C224 930 330 930 395 864L590 669C655 604 655 499 590 434C567 412 567 377 590 355z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['connect'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 8, id: 7, name: 'connect', prevSize: 32, code: 59720 },
      setIdx: 0,
      setId: 0,
      iconIdx: 7,
    },
    {
      icon: {
        paths: [
          'M0 512C0 229 229 0 512 0C795 0 1024 229 1024 512C1024 795 795 1024 512 1024C229 1024 0 795 0 512zM85 512C85 748 276 939 512 939C748 939 939 748 939 512C939 276 748 85 512 85C276 85 85 276 85 512z',
          'M341 614H410C410 651 456 683 512 683C568 683 614 651 614 614C614 577 579 563 504 545C431 527 341 504 341 410C341 349 392 297 461 279V205H563V279C632 297 683 349 683 410H614C614 373 568 341 512 341C456 341 410 373 410 410C410 447 445 461 520 479C593 497 683 520 683 614C683 675 632 727 563 745V819H461V745C392 727 341 675 341 614z',
        ],
        attrs: [{}, {}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['dollar-coin'],
        colorPermutations: { '0': [{}, {}] },
      },
      attrs: [{}, {}],
      properties: { order: 9, id: 8, name: 'dollar-coin', prevSize: 32, code: 59721 },
      setIdx: 0,
      setId: 0,
      iconIdx: 8,
    },
    {
      icon: {
        paths: [
          'M700 93H467V465L350 361L234 465V93H141V838H424C429 871 438 902 452 931H141C89 931 48 889 48 838V93C48 42 89 0 141 0H700C751 0 793 42 793 93V469C777 467 762 465 746 465C730 465 715 467 700 469V93M970 856C974 856 974 861 970 866L923 945C918 950 914 950 909 950L853 931C839 940 830 945 816 954L807 1015C807 1019 802 1024 797 1024H704C700 1024 695 1019 690 1015L681 954C667 950 653 940 644 931L588 954C583 954 579 954 574 950L527 870C523 866 527 861 532 856L583 819V773L532 735C527 731 527 726 527 721L574 642C579 638 583 638 588 638L644 661C658 652 667 647 681 638L690 577C690 573 695 568 704 568H797C802 568 807 573 807 577L816 638C830 642 844 652 858 661L914 638C918 638 928 638 928 642L974 721C979 726 974 731 970 735L918 773V819L970 856M816 791C816 754 783 721 746 721S676 754 676 791S709 861 746 861S816 829 816 791z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['manage-sportbooks'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 10, id: 9, name: 'manage-sportbooks', prevSize: 32, code: 59722 },
      setIdx: 0,
      setId: 0,
      iconIdx: 9,
    },
    {
      icon: {
        paths: [
          'M586 248H117C52 248 0 301 0 365V600C0 665 52 717 117 717H176V952C176 967 182 982 193 993C204 1004 219 1010 234 1010H352C384 1010 410 984 410 952V717H586L879 952V14L586 248M762 694L645 600H117V365H645L762 272V694M1143 483C1143 583 1087 674 996 717V248C1086 292 1143 383 1143 483z',
        ],
        attrs: [{}],
        width: 1143,
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['report'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 11, id: 10, name: 'report', prevSize: 32, code: 59723 },
      setIdx: 0,
      setId: 0,
      iconIdx: 10,
    },
    {
      icon: {
        paths: [
          'M512 215L768 445V845H666V538H358V845H256V445L512 215M512 77L0 538H154V947H461V640H563V947H870V538H1024',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['home'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 12, id: 11, name: 'home', prevSize: 32, code: 59724 },
      setIdx: 0,
      setId: 0,
      iconIdx: 11,
    },
    {
      icon: {
        paths: [
          'M512 791C358 791 233 666 233 512C233 465 244 420 265 382L197 314C161 371 140 439 140 512C140 718 306 884 512 884V1024L698 838L512 652M512 140V0L326 186L512 372V233C666 233 791 358 791 512C791 559 780 604 759 642L827 710C863 653 884 585 884 512C884 306 718 140 512 140z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['arrows_sync'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 13, id: 12, name: 'arrows_sync', prevSize: 32, code: 59725 },
      setIdx: 0,
      setId: 0,
      iconIdx: 12,
    },
    {
      icon: {
        paths: [
          'M680 40C705 15 746 15 771 40C796 65 796 106 771 131L344 557C319 582 278 582 253 557C228 532 228 492 253 467zM253 557C228 532 228 492 253 467C278 442 319 442 344 467L771 893C796 918 796 959 771 984C746 1009 705 1009 680 984z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['chevron-left'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 14, id: 13, name: 'icon-chevron-left', prevSize: 32, code: 59904 },
      setIdx: 0,
      setId: 0,
      iconIdx: 13,
    },
    {
      icon: {
        paths: [
          'M344 984C319 1009 278 1009 253 984C228 959 228 918 253 893L680 467C705 442 746 442 771 467C796 492 796 532 771 557zM771 467C796 492 796 532 771 557C746 582 705 582 680 557L253 131C228 106 228 65 253 40C278 15 319 15 344 40z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['chevron-right'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 15, id: 14, name: 'icon-chevron-right', prevSize: 32, code: 59905 },
      setIdx: 0,
      setId: 0,
      iconIdx: 14,
    },
    {
      icon: {
        paths: [
          'M40 344C15 319 15 278 40 253C65 228 106 228 131 253L557 680C582 705 582 746 557 771C532 796 492 796 467 771zM557 771C532 796 492 796 467 771C442 746 442 705 467 680L893 253C918 228 959 228 984 253C1009 278 1009 319 984 344z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['chevron-down'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 16, id: 15, name: 'icon-chevron-down', prevSize: 32, code: 59906 },
      setIdx: 0,
      setId: 0,
      iconIdx: 15,
    },
    {
      icon: {
        paths: [
          'M984 680C1009 705 1009 746 984 771C959 796 918 796 893 771L467 344C442 319 442 278 467 253C492 228 532 228 557 253zM467 253C492 228 532 228 557 253C582 278 582 319 557 344L131 771C106 796 65 796 40 771C15 746 15 705 40 680z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['chevron-up'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 17, id: 16, name: 'icon-chevron-up', prevSize: 32, code: 59907 },
      setIdx: 0,
      setId: 0,
      iconIdx: 16,
    },
    {
      icon: {
        paths: [
          'M89 167C67 146 67 110 89 89C110 67 146 67 167 89L935 857C957 878 957 914 935 935C914 957 878 957 857 935zM857 89C878 67 914 67 935 89C957 110 957 146 935 167L167 935C146 957 110 957 89 935C67 914 67 878 89 857z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['close'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 18, id: 17, name: 'icon-close', prevSize: 32, code: 59908 },
      setIdx: 0,
      setId: 0,
      iconIdx: 17,
    },
    {
      icon: {
        paths: [
          'M58 582C32 555 32 512 58 485C85 458 128 458 155 485L432 762C459 789 459 832 432 859C406 886 362 886 336 859zM434 857C408 885 365 886 338 861C310 835 308 792 334 764L867 188C893 161 936 159 964 185C991 210 993 253 967 281z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['check-selected'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 19, id: 18, name: 'icon-check-selected', prevSize: 32, code: 59909 },
      setIdx: 0,
      setId: 0,
      iconIdx: 18,
    },
    {
      icon: {
        paths: [
          'M58 582C32 555 32 512 58 485C85 458 128 458 155 485L432 762C459 789 459 832 432 859C406 886 362 886 336 859zM434 857C408 885 365 886 338 861C310 835 308 792 334 764L867 188C893 161 936 159 964 185C991 210 993 253 967 281z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['check'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 20, id: 19, name: 'icon-check', prevSize: 32, code: 59910 },
      setIdx: 0,
      setId: 0,
      iconIdx: 19,
    },
    {
      icon: {
        paths: ['M512 807L828 998L744 638L1024 396L656 365L512 26L368 365L0 396L279 638L196 998L512 807z'],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['star-fill'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 21, id: 20, name: 'icon-star-fill', prevSize: 32, code: 59911 },
      setIdx: 0,
      setId: 0,
      iconIdx: 20,
    },
    {
      icon: {
        paths: [
          'M512 711L319 827L370 608L200 461L424 442L512 235L600 442L824 461L654 608L705 827M1024 396L656 365L512 26L368 365L0 396L279 638L196 998L512 807L828 998L744 638L1024 396z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['star-empty'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 22, id: 21, name: 'icon-star-empty', prevSize: 32, code: 59912 },
      setIdx: 0,
      setId: 0,
      iconIdx: 21,
    },
    {
      icon: {
        paths: [
          'M380 0C590 0 761 170 761 380C761 475 726 561 669 628L685 644H731L1024 936L936 1024L644 731V685L628 669C561 726 475 761 380 761C170 761 0 590 0 380C0 170 170 0 380 0M380 117C234 117 117 234 117 380C117 527 234 644 380 644C527 644 644 527 644 380C644 234 527 117 380 117z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['search'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 23, id: 22, name: 'icon-search', prevSize: 32, code: 59913 },
      setIdx: 0,
      setId: 0,
      iconIdx: 22,
    },
    {
      icon: {
        paths: [
          'M256 512H358V614H256V512M973 205V922C973 978 927 1024 870 1024H154C97 1024 51 978 51 922V205C51 148 97 102 154 102H205V0H307V102H717V0H819V102H870C927 102 973 148 973 205M154 307H870V205H154V307M870 922V410H154V922H870M666 614V512H768V614H666M461 614V512H563V614H461M256 717H358V819H256V717M666 819V717H768V819H666M461 819V717H563V819H461z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['calendar'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 24, id: 23, name: 'icon-calendar', prevSize: 32, code: 59914 },
      setIdx: 0,
      setId: 0,
      iconIdx: 23,
    },
    {
      icon: {
        paths: [
          'M512 881C384 881 271 815 205 717C206 614 410 558 512 558C614 558 818 614 819 717C753 815 640 881 512 881M512 154C553 154 592 170 621 199C649 227 666 266 666 307C666 348 649 387 621 416C592 445 553 461 512 461C427 461 358 392 358 307C358 222 427 154 512 154M512 0C229 0 0 229 0 512C0 795 229 1024 512 1024C795 1024 1024 795 1024 512C1024 229 794 0 512 0z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['login'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 25, id: 24, name: 'icon-login', prevSize: 32, code: 59915 },
      setIdx: 0,
      setId: 0,
      iconIdx: 24,
    },
    {
      icon: {
        paths: [
          'M525 276H105C47 276 0 323 0 381V591C0 649 47 696 105 696H158V906C158 935 181 958 210 958H315C344 958 368 935 368 906V696H525L788 906V66L525 276M1024 486C1024 576 974 657 893 696V276C973 315 1024 396 1024 486z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['megaphone'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 26, id: 25, name: 'icon-megaphone', prevSize: 32, code: 59916 },
      setIdx: 0,
      setId: 0,
      iconIdx: 25,
    },
    {
      icon: {
        paths: [
          'M512 922C621 922 725 878 802 802C878 725 922 621 922 512C922 403 878 299 802 222C725 146 621 102 512 102C286 102 102 286 102 512C102 738 286 922 512 922M512 0C648 0 778 54 874 150C970 246 1024 376 1024 512C1024 795 795 1024 512 1024C229 1024 0 794 0 512C0 229 229 0 512 0M538 256V525L768 662L730 724L461 563V256H538z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['clock'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 27, id: 26, name: 'icon-clock', prevSize: 32, code: 59917 },
      setIdx: 0,
      setId: 0,
      iconIdx: 26,
    },
    {
      icon: {
        paths: [
          'M1024 194C986 211 946 222 904 228C947 202 980 161 996 111C955 136 910 153 862 163C824 120 769 96 708 96C593 96 499 190 499 306C499 323 501 339 504 354C330 345 175 261 71 135C53 165 43 202 43 240C43 313 80 377 137 414C102 414 70 404 41 390C41 390 41 390 41 391C41 493 114 578 209 597C192 602 173 605 154 605C141 605 128 603 115 601C141 683 218 745 311 746C239 803 149 837 50 837C33 837 17 836 0 834C93 893 204 928 322 928C708 928 920 608 920 330C920 321 920 312 919 303C960 274 996 236 1024 194z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['twitter'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 28, id: 27, name: 'icon-twitter', prevSize: 32, code: 59918 },
      setIdx: 0,
      setId: 0,
      iconIdx: 27,
    },
    {
      icon: {
        paths: [
          'M931 745H93V186H931M931 93H93C42 93 0 135 0 186V745C0 769 10 793 27 811C45 828 68 838 93 838H326V931H698V838H931C956 838 979 828 997 811C1014 793 1024 769 1024 745V186C1024 161 1014 138 997 120C979 103 956 93 931 93z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['modern-tv'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 29, id: 28, name: 'icon-modern-tv', prevSize: 32, code: 59919 },
      setIdx: 0,
      setId: 0,
      iconIdx: 28,
    },
    {
      icon: {
        paths: [
          'M512 486C441 486 384 429 384 358C384 288 441 230 512 230C583 230 640 288 640 358C640 429 583 486 512 486M512 0C314 0 154 160 154 358C154 627 512 1024 512 1024C512 1024 870 627 870 358C870 263 833 172 765 105C698 38 607 0 512 0z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['location'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 30, id: 29, name: 'icon-location', prevSize: 32, code: 59920 },
      setIdx: 0,
      setId: 0,
      iconIdx: 29,
    },
    {
      icon: {
        paths: [
          'M629 341L683 395L166 910H114V858L629 341M834 0C820 0 805 6 794 17L690 121L903 334L1007 230C1030 208 1030 171 1007 150L874 17C863 5 849 0 834 0M629 182L0 811V1024H213L842 395L629 182z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['edit'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 31, id: 30, name: 'icon-edit', prevSize: 32, code: 59921 },
      setIdx: 0,
      setId: 0,
      iconIdx: 30,
    },
    {
      icon: {
        paths: [
          'M341 0V57H57V171H114V910C114 940 126 969 147 991C168 1012 197 1024 228 1024H796C827 1024 856 1012 877 991C898 969 910 940 910 910V171H967V57H683V0H341M228 171H796V910H228V171M341 284V796H455V284H341M569 284V796H683V284H569z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['trash'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 32, id: 31, name: 'icon-trash', prevSize: 32, code: 59922 },
      setIdx: 0,
      setId: 0,
      iconIdx: 31,
    },
    {
      icon: {
        paths: [
          'M85 414C57 414 34 391 34 363C34 334 57 311 85 311L939 311C967 311 990 334 990 363C990 391 967 414 939 414zM85 713C57 713 34 690 34 661C34 633 57 610 85 610L939 610C967 610 990 633 990 661C990 690 967 713 939 713z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['hamburguer-double'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 33, id: 32, name: 'icon-hamburguer-double', prevSize: 32, code: 59923 },
      setIdx: 0,
      setId: 0,
      iconIdx: 32,
    },
    {
      icon: {
        paths: ['M0 447V577H776L420 932L512 1024L1024 512L512 0L420 92L776 447H0z'],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['arrow-home'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 34, id: 33, name: 'icon-arrow-home', prevSize: 32, code: 59924 },
      setIdx: 0,
      setId: 0,
      iconIdx: 33,
    },
    {
      icon: {
        paths: [
          'M875 973L752 852H256Q149 852 74 777T0 596Q0 506 55 437Q111 366 198 347Q202 337 205 329Q209 320 212 310L19 116L84 51L940 908M256 759H659L284 384Q282 397 281 410Q279 420 279 433H256Q189 433 141 481Q93 528 93 596Q93 663 141 712Q189 759 256 759M472 573M959 794L891 728Q911 712 921 691Q931 669 931 642Q931 593 897 560Q863 526 815 526H745V433Q745 337 677 268Q609 200 512 200Q481 200 451 208Q422 216 396 232L328 164Q369 136 415 121Q461 107 512 107Q648 107 743 202Q838 296 838 433Q918 442 971 503Q1024 562 1024 642Q1024 689 1007 727Q989 766 959 794M644 481z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['no-weather'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 35, id: 34, name: 'icon-no-weather', prevSize: 32, code: 59925 },
      setIdx: 0,
      setId: 0,
      iconIdx: 34,
    },
    {
      icon: {
        paths: [
          'M669 474L623 521C586 558 563 589 563 666H461V640C461 583 484 532 521 495L584 431C603 412 614 387 614 358C614 302 568 256 512 256C455 256 410 302 410 358H307C307 245 399 154 512 154C566 154 618 175 657 214C695 252 717 304 717 358C717 403 698 444 669 474M563 870H461V768H563M512 0C229 0 0 229 0 512C0 795 229 1024 512 1024C795 1024 1024 795 1024 512C1024 229 794 0 512 0z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['coach-question-mark'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 36, id: 35, name: 'coach-question-mark', prevSize: 32, code: 59926 },
      setIdx: 0,
      setId: 0,
      iconIdx: 35,
    },
    {
      icon: {
        paths: [
          'M0 228H171V57H284V228H455V341H284V512H171V341H0V228M569 683H1024V796H569V683M742 0H873L282 1024H151L742 0z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['format'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 37, id: 36, name: 'format', prevSize: 32, code: 59927 },
      setIdx: 0,
      setId: 0,
      iconIdx: 36,
    },
    {
      icon: {
        paths: [
          'M1024 205C1024 148 978 102 922 102H102C46 102 0 148 0 205V819C0 876 46 922 102 922H922C978 922 1024 876 1024 819V205M922 205L512 461L102 205H922M922 819H102V307L512 563L922 307V819z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['contactus'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 38, id: 37, name: 'contactus', prevSize: 32, code: 59928 },
      setIdx: 0,
      setId: 0,
      iconIdx: 37,
    },
    {
      icon: {
        paths: [
          'M768 256L696 328L828 461H307V563H828L696 695L768 768L1024 512M102 154H512V51H102C46 51 0 97 0 154V870C0 927 46 973 102 973H512V870H102V154z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['logout'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 39, id: 38, name: 'logout', prevSize: 32, code: 59929 },
      setIdx: 0,
      setId: 0,
      iconIdx: 38,
    },
    {
      icon: {
        paths: [
          'M871 101H657C627 21 539 -20 461 9C417 25 384 58 367 101H153C97 101 51 147 51 204V921C51 978 97 1024 153 1024H871C927 1024 973 978 973 921V204C973 147 927 101 871 101M512 101C540 101 563 124 563 153C563 181 540 204 512 204C484 204 461 181 461 153C461 124 484 101 512 101M256 306H768V204H871V921H153V204H256V306M768 511H256V409H768V511M666 716H256V614H666V716z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['betcard'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 40, id: 39, name: 'betcard', prevSize: 32, code: 59930 },
      setIdx: 0,
      setId: 0,
      iconIdx: 39,
    },
    {
      icon: {
        paths: [
          'M186 140H1024V698H186V140M605 279C682 279 745 342 745 419C745 496 682 559 605 559C528 559 465 496 465 419C465 342 528 279 605 279M372 233C372 284 331 326 279 326V512C331 512 372 554 372 605H838C838 554 879 512 931 512V326C879 326 838 284 838 233H372M0 326H93V791H838V884H0V326z',
        ],
        attrs: [{}],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: ['risk'],
        colorPermutations: { '0': [{}] },
      },
      attrs: [{}],
      properties: { order: 41, id: 40, name: 'risk', prevSize: 32, code: 59931 },
      setIdx: 0,
      setId: 0,
      iconIdx: 40,
    },
  ],
  height: 1024,
  metadata: { name: 'tavrix' },
}
